using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

public sealed partial class PlayerChoiceSource
{
    /// <summary>One question, and in time its answer.</summary>
    public sealed class Request : EffectRequest
    {
        public List<CardInstance> Candidates { get; init; } = [];
        public List<CardInstance> Shown { get; init; } = [];
        public string Reason { get; init; } = "";
        public CardInstance? Answer { get; internal set; }

        /// <summary>Several cards may be chosen.</summary>
        public bool Many { get; set; }
        public int Min { get; set; }
        public int Max { get; set; }
        public Func<IReadOnlyList<CardInstance>, bool>? Accept { get; set; }
        public IReadOnlyList<CardInstance>? Answers { get; internal set; }
        public bool Number { get; init; }
        public int? Count { get; internal set; }

        /// <summary>To be answered with yes or no.</summary>
        public bool Question { get; init; }
        public CardInstance? Source { get; set; } = AbilityContext.CurrentSource;
        public ChoiceMetadata Details { get; init; } = ChoiceMetadata.Capture();

        /// <summary>The question of an effect that runs step by step; both devices know it by this name.</summary>
        public string? DecisionId { get; init; }
        public int DecisionSeat { get; init; }

        /// <summary>Takes the answer to the effect that runs step by step; false when it is none.</summary>
        public Func<DecisionReply, bool>? ExplicitSubmit { get; set; }
        public bool? Yes { get; internal set; }

        /// <summary>Who decides; none: the owner of the card that asks.</summary>
        public Player? Chooser { get; set; } = CardChoice.ChooserNow;

        /// <summary>The cards are being looked at, and the chosen ones are then shown to both players.</summary>
        public bool Reveal { get; init; } = CardChoice.Looking;
    }
}
