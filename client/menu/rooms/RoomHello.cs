using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Menu;

/// <summary>What two players tell each other before a match: who they are, and what they play.</summary>
/// <param name="Deck">None when it can't be played; the problem says why.</param>
/// <param name="Tag">The name under which the player can be asked to be a friend.</param>
public sealed record RoomHello(string Name, SavedDeck? Deck, string? Problem, AccountStore.Entry Profile, string? Tag, bool ExplicitDecisions)
{
    const int LongestDeckName = 80;

    /// <summary>One line for each thing, in an order that never changes.</summary>
    public static string Write(string name, SavedDeck? deck, AccountStore.Entry? account) => string.Join('\n', new[]
    {
        name,
        DeckCode.Encode(deck),
        MatchSession.ProfileWire(account),
        Playmats.For(deck)?.Id,
        account?.Tag,
        MatchSession.DecisionCapability,
        Sleeves.Normalize(deck?.Sleeve),
        Sleeves.NormalizeCheer(deck?.CheerSleeve),
    }.Select(static line => line?.ReplaceLineEndings(" ")));

    /// <summary>Older games send fewer lines.</summary>
    public static RoomHello Read(string? text)
    {
        var lines = (text ?? "").Split('\n');
        var name = Line(0) is { } given ? RoomSeat.Shown(given, RoomSeat.LongestName) : Loc.T("net.default_name");
        var deck = DeckCode.Decode(Line(1), out _);
        if (deck is not null)
        {
            deck.Name = RoomSeat.Shown(deck.Name ?? "", LongestDeckName);
            if (Line(3) is { } playmat) deck.Playmat = playmat.Trim();
            (deck.Sleeve, deck.CheerSleeve) = (Sleeves.FromHello(text), Sleeves.CheerFromHello(text));
        }
        var problem = deck is null ? Loc.T("builder.code_bad") : deck.PlayProblem();
        return new(name, problem is null ? deck : null, problem, MatchSession.ProfileFromWire(name, RoomSeat.Cut(Line(2) ?? "", RoomSeat.LongestProfile)),
            string.IsNullOrWhiteSpace(Line(4)) ? null : RoomSeat.Shown(Line(4)!.Trim(), RoomSeat.LongestTag), MatchSession.SupportsExplicitDecisions(text));

        string? Line(int index) => lines.ElementAtOrDefault(index) is { Length: > 0 } line ? line : null;
    }
}
