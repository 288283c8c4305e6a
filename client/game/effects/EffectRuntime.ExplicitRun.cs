using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTCG.Game;

public sealed partial class EffectRuntime
{
    /// <summary>One effect that goes from question to question.</summary>
    sealed class ExplicitRun(GameState state, IGameAction action, CardInstance source, string ability)
    {
        public GameState State { get; } = state;
        public IGameAction Action { get; } = action;

        /// <summary>The support, or the oshi.</summary>
        public CardInstance Source { get; } = source;
        public string Ability { get; } = ability;

        /// <summary>The effect itself, once its cost is paid.</summary>
        public ExplicitEffectSession? Program { get; set; }
        public PlayerChoiceSource.Request? Request { get; set; }

        /// <summary>Since when the question, or the die, waits.</summary>
        public double Asked { get; set; }
        public DiceRollSource.Request? Roll { get; set; }
        public bool DiePresented { get; set; }

        /// <summary>What the effect sets off.</summary>
        public Task<bool>? Tail { get; set; }

        /// <summary>How far the board knows what happened.</summary>
        public PresentationCheckpoint Step { get; } =
            new(state, source.Definition.CardNumber ?? "", damage: true, source.Definition.Id, ability, skipDamageHost: 0);
        public IReadOnlyList<(CardInstance Cheer, VeskamemStack Stack)> CheerBefore { get; } = CheerArchiveWatch.Snapshot(state);
        public IReadOnlyList<(Player Player, List<CardInstance> Hand)> HandBefore { get; } = HandArchiveWatch.Snapshot(state);

        /// <summary>The ability was announced as resolving, and not yet as resolved.</summary>
        public bool Opened { get; set; }
        public TaskCompletionSource<bool> Result { get; } = new();

        /// <summary>After its roll, the effect stands until the die was seen.</summary>
        public bool HasRolled => Source.Definition.CardNumber == RerollableSupport && Program!.Checkpoint().Value != 0;
    }
}
