using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Looks for a friend with Advent.</summary>
public sealed class qSD12_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HappyHappyFamily(card, host)];

    sealed class HappyHappyFamily(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) =>
            Quiet.LookTopAndTake(Controller, 3, card => Effects.IsMember(card) && Quiet.HasTag(card, "Advent"));
    }
}
