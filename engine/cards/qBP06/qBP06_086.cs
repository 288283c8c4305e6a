using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Draws a card, and restores 100 HP.</summary>
public sealed class qBP06_086 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new ForYouWithLotsOfLove(card);

    sealed class ForYouWithLotsOfLove(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 1);
            Effects.HealChosen(state, Controller, 100);
        }
    }
}
