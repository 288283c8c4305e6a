using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qYS01;

/// <summary>Strengthens a green collab, and heals all green members.</summary>
public sealed class qYS01_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new GreenBaton(card), new LetsAllGiveOurBest(card)];

    sealed class GreenBaton(CardInstance card) : OshiCollabEnhanceOnce(card, "Green Baton", CardColor.Green);

    sealed class LetsAllGiveOurBest(CardInstance card) : OshiSkillEffect(card, "Let's All Give Our Best!", perGame: true)
    {
        protected override bool CanHelp(GameState state) =>
            Controller.Stage.All().Any(member => member is { DamageTaken: > 0, TopDefinition.Color: CardColor.Green });

        protected override void Apply(GameState state)
        {
            foreach (var member in Controller.Stage.All().Where(member => member.TopDefinition.Color == CardColor.Green)) Effects.Heal(state, Controller, member, 20);
        }
    }
}
