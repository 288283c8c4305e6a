using VeskaTcg.Engine.Core;
using VeskaTCG.Decks;

namespace VeskaTCG.Tutorial;

/// <summary>The tutorial match: both decks in the order in which they are drawn, which card plays which role, and every step.</summary>
public sealed partial class TutorialScript
{
    public const string PlayerOshi = "qSD01-001";
    public const string RivalOshi = "qSD02-001";
    public const string RivalName = "Dormatha Labrunek";
    public const int PlayerLife = 2;
    public const int RivalLife = 1;
    public const int Seed = 20261002;

    /// <summary>How the art begins that wins the match.</summary>
    public const string FinalArtPrefix = "DavEK Sympathy";
    public const string PlayerCheer = "qY01-001";
    public const string RivalCheer = "qY03-001";
    const string GreenCheer = "qY02-001";
    const int GreenCheers = 5;

    readonly Dictionary<string, CardInstance> roles = [];

    public TutorialScript() => Steps = BuildSteps();

    public IReadOnlyList<TutorialStep> Steps { get; }

    /// <summary>Gives a role to a card of the match. Most cards have none.</summary>
    public void Assign(string? role, CardInstance? card)
    {
        if (card is not null && !string.IsNullOrEmpty(role)) roles[role] = card;
    }

    public CardInstance? Role(string? role) => role is null ? null : roles.GetValueOrDefault(role);

    public static SavedDeck PlayerDeck()
    {
        var deck = DeckOf(PlayerOrder, PlayerOshi, PlayerCheer, "Tutorial - Celvanti Fastrova");
        for (var i = 0; i < GreenCheers; i++) deck.CheerCards[i] = GreenCheer;
        return deck;
    }

    public static SavedDeck RivalDeck() => DeckOf(RivalOrder, RivalOshi, RivalCheer, "Tutorial - " + RivalName);

    /// <summary>Puts two white cheers into the life, and a green and a white one on top of the cheer deck.</summary>
    /// <exception cref="InvalidOperationException">The player has too few cheers of a colour. Nothing has moved then.</exception>
    public static void ArrangePlayerCheers(Player player)
    {
        List<CardInstance> cheers = [.. player.Life.Cards, .. player.CheerDeck.Cards];
        CardInstance[] life = [Take(CardColor.White), Take(CardColor.White)];
        var (first, second) = (Take(CardColor.Green), Take(CardColor.White));

        player.Life.Cards.Clear();
        player.CheerDeck.Cards.Clear();
        foreach (var cheer in life) player.Life.PlaceOnTop(cheer);
        foreach (var cheer in cheers) player.CheerDeck.PlaceOnTop(cheer);
        player.CheerDeck.PlaceOnTop(second);
        player.CheerDeck.PlaceOnTop(first);

        CardInstance Take(CardColor color)
        {
            var found = cheers.Find(card => card.Definition.Color == color)
                ?? throw new InvalidOperationException($"Tutorial Cheer color missing: {color}");
            cheers.Remove(found);
            return found;
        }
    }

    internal static SavedDeck DeckOf(IReadOnlyList<(string CardNumber, string? Role)> order, string oshi, string cheer, string name) => new()
    {
        Name = name,
        OshiCardNumber = oshi,
        Cards = [.. order.Select(card => card.CardNumber)],
        CheerCards = [.. Enumerable.Repeat(cheer, SavedDeck.CheerDeckSize)],
    };
}
