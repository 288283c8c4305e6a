using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Trades a card for a new one.</summary>
public sealed class qEB01_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ASpecialTourForTwo(card)];

    sealed class ASpecialTourForTwo(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 1);
            Effects.HandToDeckBottom(Controller, 1);
        }
    }
}
