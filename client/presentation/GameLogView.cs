/*
 * Gathers the lines of the match in one static list that outlives any single view. Log drops null
 * or empty text, and Lines copies the list under the same lock, so a reader can enumerate its copy
 * while others write.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>The running account of the match.</summary>
public sealed class GameLogView : Component
{
    static readonly List<string> Written = [];

    /// <summary>While set, lines of the main thread go only here.</summary>
    public static List<string>? Held { get; set; }

    public static IReadOnlyList<string> Lines
    {
        get
        {
            lock (Written) return [.. Written];
        }
    }

    public static void Log(string? text)
    {
        if (string.IsNullOrEmpty(text)) return;
        // Lines that go to Held don't appear in Lines.
        lock (Written) (Held ?? Written).Add(text);
    }

    public static void Prompt(string? text) => Log(text);

    public static string CardName(CardDefinition? definition) => CardText.Name(definition);

    public static string LinkName(string message, CardDefinition? definition) => message;
}
