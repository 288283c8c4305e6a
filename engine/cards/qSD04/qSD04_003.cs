using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Draws a card for a purple oshi.</summary>
public sealed class qSD04_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GoodEvening(card, host)];

    sealed class GoodEvening(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Oshi?.Definition.Color == CardColor.Purple) Effects.Draw(Controller, 1);
        }
    }
}
