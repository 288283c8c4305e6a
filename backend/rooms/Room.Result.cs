using System.Globalization;
using VeskaTcg.Platform;

namespace VeskaTcg.Backend.Rooms;

// How the match has ended. The service doesn't play along, so each player is believed about themselves, unless they were seen to give up;
// but nothing that one of them claims can take from the other what that one has reported.
sealed partial class Room
{
    const string Win = "win", Lose = "lose", Draw = "draw", Left = "left";

    /// <summary>A game reports again after every broken line; the first report counts.</summary>
    void Report(int place, string outcome, int turns)
    {
        var (seat, other) = (seats[place], seats[1 - place]);
        if (!IsPlaying || seat.Result is not null || outcome is not (Win or Lose or Draw)) return;
        seat.Begun ??= DateTime.UtcNow;
        seat.Result = (seat.GaveUp ? Lose : outcome, Kept.Turns(turns));
        if (seat.Result?.Outcome == Win && other.Result?.Outcome == Win)
            Log.Warning($"Both claim the match in room {Code}: first {other.Player?.Account?.Tag ?? "a tester"}, then {seat.Player?.Account?.Tag ?? "a tester"}");
        RecordWhatIsKnown();
    }

    void RecordWhatIsKnown()
    {
        if (!IsPlaying) return;
        for (var place = 0; place < seats.Length; place++)
        {
            var (seat, other) = (seats[place], seats[1 - place]);
            // Whoever leaves before the first word of the match has left it all the same.
            if (seat is not { IsRecorded: false, Player.Account: { } player } || (seat.Begun ?? other.Begun) is not { } begun || Outcome(seat, other) is not { } outcome) continue;
            seat.IsRecorded = true;
            histories.AddLater(player, new()
            {
                result = outcome,
                online = true,
                deck = seat.Meta.Deck,
                oshi = seat.Meta.Oshi,
                opponent = other.Player?.Account?.Name ?? "",
                opponentDeck = other.Meta.Deck,
                opponentOshi = other.Meta.Oshi,
                turns = (seat.Result ?? other.Result)?.Turns ?? 0,
                date = begun.ToString("yyyy-MM-ddTHH:mm", CultureInfo.InvariantCulture),
            });
        }
    }

    /// <summary>None while it is open, and for good when both are gone without a word.</summary>
    static string? Outcome(Seat seat, Seat other) => (seat, other) switch
    {
        ({ Result: { } reported }, _) => reported.Outcome,
        ({ HasLeft: false, HasWonAway: false }, _) => null,
        ({ GaveUp: true }, _) or (_, { Result.Outcome: Win }) => Left,
        (_, { GaveUp: true } or { Result.Outcome: Lose }) => Win,
        (_, { Result.Outcome: Draw }) => Draw,
        _ => null,
    };
}
