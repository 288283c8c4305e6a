using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTCG.View;

namespace VeskaTCG.Game;

public static partial class WebReplay
{
    /// <summary>Keeps back what one attempt tells others: the game log, dice and abilities until the effect ends, looks at cards until it asks.</summary>
    sealed class Held
    {
        readonly Run run;
        readonly Action<IReadOnlyList<CardInstance>, IReadOnlyList<CardInstance>>? look = CardChoice.LookObserver;
        readonly IDiceObserver? dice = DiceRoll.Observer;
        readonly Action<IAbility>? resolved = CheckTimingEngine.AutomaticResolved;
        readonly List<Action> later = [];
        readonly List<Action> looks = [];
        readonly List<string> lines = [];

        public Held(Run run)
        {
            this.run = run;
            if (look is not null) CardChoice.LookObserver = RecordLook;
            if (dice is not null) DiceRoll.Observer = new HeldDice(dice, later);
            if (resolved is not null) CheckTimingEngine.AutomaticResolved = ability => later.Add(() => resolved(ability));
            GameLogView.Held = lines;
        }

        /// <summary>The effect has come to its end: everything is told, in order.</summary>
        public void Release()
        {
            Drop();
            foreach (var line in lines) GameLogView.Log(line);
            foreach (var notice in later) notice();
        }

        /// <summary>The effect will run again. Only what the player must have seen before the answer is shown.</summary>
        public void Drop()
        {
            (CardChoice.LookObserver, DiceRoll.Observer, CheckTimingEngine.AutomaticResolved) = (look, dice, resolved);
            GameLogView.Held = null;
            foreach (var present in looks.Skip(run.PresentedLooks)) present();
            run.PresentedLooks = Math.Max(run.PresentedLooks, looks.Count);
        }

        void RecordLook(IReadOnlyList<CardInstance> looked, IReadOnlyList<CardInstance> chosen)
        {
            // An effect that leaves closes its abilities, which then show what they seem to have found.
            if (IsLeaving) return;
            var (source, state, ability) = (AbilityContext.CurrentSource, AbilityContext.CurrentState, AbilityContext.CurrentAbility);
            var chooser = CardChoice.CurrentChooser;
            var origin = ChoiceMetadata.Current?.Origin == "power" ? "power" : OriginOf(looked);
            looks.Add(() =>
            {
                using (AbilityContext.Resume(source, state, ability))
                using (CardChoice.AskedOf(chooser))
                {
                    AnnouncedLookOrigin = origin;
                    try
                    {
                        look!([.. looked], [.. chosen]);
                    }
                    finally
                    {
                        AnnouncedLookOrigin = null;
                    }
                }
            });
        }

        static string OriginOf(IReadOnlyList<CardInstance> looked) => looked is not [var first, ..] ? "deck"
            : first.Owner.Life.Cards.Contains(first) ? "life"
            : first.Owner.VeskaPower.Cards.Contains(first) ? "power"
            : first.Definition.CardType == CardType.Cheer ? "cheer"
            : "deck";
    }

    /// <summary>A die that the board shows with everything else is handed on at once; any other, when the effect has ended.</summary>
    sealed class HeldDice(IDiceObserver inner, List<Action> later) : IDiceObserver
    {
        public void Rolled(int value, int natural)
        {
            if (DiceRollSource.OperationObserved is not null) inner.Rolled(value, natural);
            else later.Add(() => inner.Rolled(value, natural));
        }
    }
}
