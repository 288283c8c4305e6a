using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Exchanges a veska Power after every art, and has a painter beside her follow up.</summary>
public sealed class qBP06_014 : MemberCard
{
    const string CheaperArts = "qBP06-014:cost_reduction";
    const string Granted = "qBP06-014:cost_reduction_granted";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new AtelierWhereDreamsComeTrue(card, host), new ColorfulRinascimento(card), new ColorfulRinascimentoCostReduction(card, host)];

    sealed class AtelierWhereDreamsComeTrue(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        public override void Resolve(GameState state)
        {
            var (hand, power) = (Controller.Hand, Controller.VeskaPower);
            var taken = CardChoice.PickLooked([.. power.Cards], null, "Elige una carta de tu veska Power para revelarla y anadirla a tu mano");
            if (taken is null || !Quiet.Move(taken, power, hand)) return;
            taken.FaceUp = true;
            // The card just taken may go back.
            if (CardChoice.PickOne(hand.Cards, null, "Elige una carta de tu mano para el veska Power") is { } given && Quiet.Move(given, hand, power))
                given.FaceUp = false;
            Quiet.Shuffle(power, state);
        }
    }

    sealed class ColorfulRinascimento(CardInstance card) : ArtsEffect(card, "Colorful Rinascimento")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Painting.Beside(self, Controller) is not { } painter) return;
            state.AddArtsBonusUntilEndOfTurn(painter, 50);
            state.IncrementUsage(painter.TopCard, PerTurnKey(CheaperArts, state));
            UseThisTurn(state, Granted);
        }
    }

    sealed class ColorfulRinascimentoCostReduction(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        // Another copy of the card on the stage must not grant it a second time.
        protected override bool Applies(GameState state) => UsedThisTurn(state, Granted);

        protected override bool Reaches(VeskamemStack member) =>
            member.TopCard.Owner == Controller && State.GetUsageCount(member.TopCard, PerTurnKey(CheaperArts, State)) > 0;

        protected override void Add(ContinuousEffectContext context) => context.AddNumeric(EffectiveStats.CostReductionKey, 1);
    }
}
