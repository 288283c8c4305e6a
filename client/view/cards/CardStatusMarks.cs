using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The square in a card's corner that tells testers how its effects are doing.</summary>
public static class CardStatusMarks
{
    public const string ChildName = "StatusMark";

    /// <summary>Raised when verdicts, or the right to see them, have changed.</summary>
    public static event Action? Changed;

    /// <summary>Says what is known of a card; set by the tester tools.</summary>
    public static Func<CardDefinition, CardMark>? Of { get; set; }

    /// <summary>Sums up the verdicts on a deck's card numbers; set by the tester tools.</summary>
    public static Func<IEnumerable<string>, string?>? DeckLine { get; set; }

    public static void RaiseChanged() => Changed?.Invoke();

    public static CardMark MarkOf(CardDefinition? card) => card is null ? CardMark.None : Of?.Invoke(card) ?? CardMark.None;

    /// <summary>Draws or hides the mark and the release badge on a card's picture.</summary>
    public static void Apply(Node? host, CardDefinition? card, float size, bool left = false, bool releaseBadge = false)
    {
        if (!host.IsAlive()) return;
        host.GetOrAdd<CardStatusMarkBinding>().Configure(card, size, left, releaseBadge);
        CardReleaseBadges.Apply(host, card, releaseBadge, size);
        var mark = host.Child(ChildName);
        var (color, symbol) = Look(MarkOf(card));
        if (symbol == "")
        {
            if (mark is not null) mark.Active = false;
            return;
        }
        mark = CardBadge.Show(host, ChildName, new(0, 0, 0, 0.7f), new(1.5f, -1.5f));
        mark.Place(left ? Anchor.TopLeft : Anchor.TopRight, new((left ? 0.15f : -0.15f) * size, -0.15f * size), new(size));
        CardBadge.Write(mark, color, symbol, 0.72f * size);
    }

    static (Color Color, string Symbol) Look(CardMark mark) => mark switch
    {
        CardMark.Ok => (new(0.16f, 0.62f, 0.26f, 0.95f), "✔"),
        CardMark.Problem => (new(0.8f, 0.14f, 0.16f, 0.95f), "X"),
        CardMark.Doubtful => (new(0.96f, 0.52f, 0.1f, 0.95f), "?"),
        CardMark.Pending => (new(0.95f, 0.76f, 0.1f, 0.95f), "P"),
        _ => (default, ""),
    };
}
