using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Strengthens a member, and a grown-up Rurdessa Hulvadra too.</summary>
public sealed class qBP05_076 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new StroganoffEffect(card);

    sealed class StroganoffEffect(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.StrengthenChosen(state, Controller, 10);
            Effects.Strengthen(state, Controller.Stage.All().Where(IsGrownUp).Take(1), 10);
        }

        static bool IsGrownUp(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Second && CardNames.Is(member, "Rurdessa Hulvadra");
    }
}
