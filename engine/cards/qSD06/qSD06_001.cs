using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Strengthens a green center, and heals all green members.</summary>
public sealed class qSD06_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new GreenMicrophone(card), new WellDoOurBest(card)];

    sealed class GreenMicrophone(CardInstance card) : OshiCenterEnhance(card, CardColor.Green);

    sealed class WellDoOurBest(CardInstance card) : ActivatedAbility(card)
    {
        protected override bool CanHelp(GameState state) =>
            Controller.Stage.All().Any(member => member is { DamageTaken: > 0, TopDefinition.Color: CardColor.Green });

        public override void Resolve(GameState state)
        {
            foreach (var member in Controller.Stage.All().Where(member => member.TopDefinition.Color == CardColor.Green)) Effects.Heal(state, Controller, member, 20);
        }
    }
}
