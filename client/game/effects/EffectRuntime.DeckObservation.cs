using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTCG.View;

namespace VeskaTCG.Game;

public sealed partial class EffectRuntime
{
    /// <summary>Listens to the piles, abilities and dice of one thread.</summary>
    sealed class DeckObservation : IDisposable
    {
        readonly GameState state;
        readonly Action<EffectPresentationBatch.DeckEvent> notify;
        readonly Action<object, object?, bool>? previousPlacement = ZoneObservation.Placed;
        readonly Action<object, object?>? previousTopTaken = ZoneObservation.TopTaken;
        readonly Action<List<CardInstance>>? previousShuffle = ZoneObservation.Shuffled;
        readonly Action<CardInstance, string>? previousActivation = ZoneObservation.AbilityStarting;
        readonly Action<DiceRollSource.Request>? previousDie = DiceRollSource.OperationObserved;

        public DeckObservation(GameState state, Action<EffectPresentationBatch.DeckEvent> notify)
        {
            (this.state, this.notify) = (state, notify);
            ZoneObservation.Placed = OnPlaced;
            ZoneObservation.TopTaken = OnTopTaken;
            ZoneObservation.Shuffled = cards => Report(cards, null, bottom: false, shuffle: true);
            ZoneObservation.AbilityStarting = (card, ability) =>
            {
                if (card is not null) notify(new() { Owner = card.Owner, Card = card, Ability = ability, Activation = true });
            };
            DiceRollSource.OperationObserved = roll =>
                notify(new() { Die = roll, Owner = AbilityContext.CurrentSource?.Owner ?? state.TurnPlayer });
        }

        public void Dispose()
        {
            ZoneObservation.Placed = previousPlacement;
            ZoneObservation.TopTaken = previousTopTaken;
            ZoneObservation.Shuffled = previousShuffle;
            ZoneObservation.AbilityStarting = previousActivation;
            DiceRollSource.OperationObserved = previousDie;
        }

        void OnPlaced(object zone, object? moved, bool bottom)
        {
            if (moved is not CardInstance card) return;
            if (zone == card.Owner.Hand || zone == card.Owner.Archive)
                notify(new() { Owner = card.Owner, Card = card, CheckpointOnly = true });
            else
                Report(zone, card, bottom, shuffle: false);
        }

        void OnTopTaken(object zone, object? taken)
        {
            previousTopTaken?.Invoke(zone, taken);
            if (taken is CardInstance card && zone == card.Owner.Deck) EffectNarrator.NoteTopDraw(card);
        }

        void Report(object zone, CardInstance? card, bool bottom, bool shuffle)
        {
            foreach (var player in new[] { state.Player1, state.Player2 })
            {
                var cheer = Is(player.CheerDeck);
                if (!cheer && !Is(player.Deck)) continue;
                notify(new()
                {
                    Owner = player,
                    Card = card,
                    Bottom = bottom,
                    Shuffle = shuffle,
                    Cheer = cheer,
                    Count = (cheer ? player.CheerDeck : player.Deck).Count,
                });
                return;
            }

            bool Is(Zone<CardInstance> pile) => zone == pile || zone == pile.Cards;
        }
    }
}
