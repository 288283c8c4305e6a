using System.Text;
using VeskaTcg.Engine.Core;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>What was said and done in a recorded match, up to one of its moments.</summary>
static class ReplayLog
{
    const int MostCharacters = 12_000;

    // Each begins a line of its kind: one that devices wrote for each other, and one that says when the next ones were said.
    const char Machine = '\u0001', Moment = '\u0002';

    public static string Until(MatchReplay replay, ReplayFrame last)
    {
        var text = new StringBuilder();
        foreach (var frame in replay.Frames.Take(last.Index + 1))
        {
            text.Append(Moment).Append(Loc.T("replay.moment", frame.Turn, LabelOf(frame))).Append('\n');
            foreach (var line in frame.Actions) text.Append(Machine).Append(line.ReplaceLineEndings(" ")).Append('\n');
            foreach (var line in frame.Log) text.Append(line).Append('\n');
        }
        if (replay.Shared) text.Append(Loc.T("replay.shared_end"));
        return string.Join('\n', Latest(text.ToString()).Split('\n').Select(Dress));
    }

    static string Latest(string text)
    {
        if (text.Length <= MostCharacters) return text;
        var cut = text.Length - MostCharacters;
        // A line that is cut stays one of its kind.
        var kind = text[text.LastIndexOf('\n', cut - 1) + 1];
        return kind is Machine or Moment && text[cut] != '\n' ? kind + text[(cut + 1)..] : text[cut..];
    }

    /// <summary>The match is read; the rest is there for whoever looks for it.</summary>
    static string Dress(string line) => line switch
    {
        [Machine, .. var told] => $"<size=12><color=#6E7488>{told}</color></size>",
        [Moment, .. var when] => $"<color=#9AA3BC>{when}</color>",
        _ => line,
    };

    static string LabelOf(ReplayFrame frame) => frame.Label switch
    {
        "Inicio" => Loc.T("replay.begin"),
        "Fin" => Loc.T("replay.end"),
        _ when Enum.TryParse<Phase>(frame.Label, out var phase) => PhaseHudView.LabelFor(phase),
        _ => ChoiceText.Show(frame.Label),
    };
}
