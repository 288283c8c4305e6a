using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Draw 3 cards.</summary>
public sealed class qSD01_016 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new DrawThree(card);

    sealed class DrawThree(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 3);
    }
}
