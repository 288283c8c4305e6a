using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>Draws three cards.</summary>
public sealed class qSD14_010 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new VeskaanCard(card);

    sealed class VeskaanCard(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 3);
    }
}
