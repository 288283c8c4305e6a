using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Has a Zervolde Drumvase bloom again after a victory, and hits harder with a collab member.</summary>
public sealed class qBP06_027 : MemberCard
{
    const string Offer = "Puedes volver a florecer una Zervolde Drumvase que florecio este turno con un veskamem de tu mano. ¿Hacerlo?";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ConveyingFeelings(card, host), new TakingAStepTogether(card)];

    sealed class ConveyingFeelings(CardInstance card, VeskamemStack host) : OnDowningOpponent(card, host)
    {
        protected override bool Applies(GameEvent evt, GameState state) => evt.WasCenter;

        public override void Resolve(GameState state)
        {
            var candidates = Controller.Stage.All()
                .Where(member => CardNames.Is(member, "Zervolde Drumvase") && SecondBloom.IsPossible(Controller, member)).ToList();
            if (candidates.Count == 0 || !CardChoice.Confirm(Source, Offer)) return;
            if (VeskamemChoice.PickOne(candidates, null, "Elige la Zervolde Drumvase que vuelve a florecer") is not { } member) return;
            var card = CardChoice.PickOne(Controller.Hand.Cards, card => SecondBloom.Fits(Controller, member, card), "Elige con que carta florece");
            SecondBloom.Perform(state, Controller, member, card);
        }
    }

    sealed class TakingAStepTogether(CardInstance card) : ArtsBonusIf(card, "Taking a Step Together　160+", 40)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            CardNames.Is(Controller.Oshi, "Zervolde Drumvase") && Controller.Stage.Collab is not null;
    }
}
