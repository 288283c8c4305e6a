using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Answers a loss with an event, and strikes with all the power gathered on the way.</summary>
public sealed class qBP07_006 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new LetsGoTrevaskol(card), new EternityFrontier(card)];

    sealed class LetsGoTrevaskol(CardInstance card) : OshiSkillEffect(card, "Let's Go, Trevaskol.", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && state.WasDownedLastTurn(Controller);

        /// <summary>A search that finds nothing leaves the deck as it is.</summary>
        protected override void Apply(GameState state)
        {
            if (Quiet.Take(Controller.Deck, Effects.IsEvent, "Elige un Active del mazo") is not { } found) return;
            found.FaceUp = true;
            Controller.Hand.PlaceOnTop(found);
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }
    }

    sealed class EternityFrontier(CardInstance card) : CardAbility(card), IContinuousAbility
    {
        public bool IsActive(GameState state) => CardNames.ShareName(Controller.Stage.Center?.TopDefinition, Source.Definition);

        public void Apply(ContinuousEffectContext context)
        {
            if (context.Layer == ContinuousLayer.Numeric && context.Target == Controller.Stage.Center)
                context.AddNumeric(EffectiveStats.ArtsBonusKey, 20 * Controller.VeskaPower.Count);
        }
    }
}
