using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Draws three cards and puts one back; Celvanti Fastrova may begin with it.</summary>
public sealed class qEB01_032 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new StarStart(card);

    sealed class StarStart(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 3);
            Effects.HandToDeckBottom(Controller, 1);
        }
    }
}
