using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTCG.Game;

// The recording of the match.
public sealed partial class TurnController
{
    void BeginReplay()
    {
        try
        {
            var configuration = new ReplayConfiguration(GameStartController.LocalDeck, GameStartController.RivalDeck, Online);
            replay = new(state, JsonSerializer.Serialize(configuration), () => !effects.IsWorking);
            ArtCache.Prefetch(state.Player1.Hand.Cards.Concat(state.Player2.Hand.Cards).Select(card => card.Definition).Distinct(), small: false);
            ArtCache.Prefetch(state.Player1.Deck.Cards.Concat(state.Player2.Deck.Cards).Select(card => card.Definition).Distinct(), small: true);
        }
        catch (Exception failure)
        {
            Log.Warning($"[Replay] {failure.Message}");
        }
    }

    /// <summary>The match has come to rest; if anything has changed, the recording gets a frame.</summary>
    void RecordReplay()
    {
        if (replay is null || effects is null || effects.IsWorking) return;
        try
        {
            replay.Capture(state.CurrentPhase.ToString());
        }
        catch (Exception failure)
        {
            replay.Stop();
            replay = null;
            Log.Warning($"[Replay] Grabación detenida: {failure.Message}");
        }
    }

    /// <summary>With what a recorded match was begun.</summary>
    sealed record ReplayConfiguration(SavedDeck? Local, SavedDeck? Remote, bool Online);
}
