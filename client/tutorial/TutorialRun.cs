using System.Collections;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Tutorial;

/// <summary>The tutorial as the match sees it. While none runs, everything is allowed.</summary>
public static class TutorialRun
{
    /// <summary>What the player wants to do after the last step.</summary>
    public enum Ending
    {
        None = 0,
        Repeat = 1,
        VsAi = 2,
        Menu = 3,
    }

    public static bool Active => Script is not null;
    public static TutorialScript? Script { get; private set; }
    public static Ending Choice { get; private set; }

    /// <summary>Whether the match stands still, so that the next hint may show.</summary>
    public static Func<bool>? Idle { get; set; }

    public static bool Allows(TutorialActKind kind, CardInstance? card, VeskamemStack? stack, string? name) => true;

    public static void Did(TutorialActKind kind, CardInstance? card, VeskamemStack? stack, string? name) { }

    /// <summary>The steps to show at this point of the match, if any.</summary>
    public static IEnumerator? At(string checkpoint) => null;

    public static IReadOnlyList<VeskamemStack> Filter(IReadOnlyList<VeskamemStack> candidates) => candidates;

    public static IReadOnlyList<CardInstance> FilterCards(IReadOnlyList<CardInstance> candidates) => candidates;

    public static int MinimumCards(int requested, int maximum) => requested;

    /// <summary>Until it is disposed, the player is choosing a member for this purpose.</summary>
    public static IDisposable ChoosingVeskamem(string? role) => new RoleScope();

    public static void End() => Script = null;

    sealed class RoleScope : IDisposable
    {
        public void Dispose() { }
    }
}
