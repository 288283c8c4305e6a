using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Exchanges a hand card with a veska Power card.</summary>
public sealed class qSD01_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Hope(card, host)];

    sealed class Hope(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var (power, hand) = (Controller.VeskaPower, Controller.Hand);
            Quiet.Move(CardChoice.PickOne(power.Cards, null, "Elige una carta de tu veska Power"), power, hand);
            Quiet.Move(CardChoice.PickOne(hand.Cards, null, "Elige que carta de tu mano va a veska Power"), hand, power);
        }
    }
}
