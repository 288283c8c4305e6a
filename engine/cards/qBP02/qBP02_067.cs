using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds a member with Singing among 3 cards.</summary>
public sealed class qBP02_067 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TeaTimeWithBorvintel(card)];

    sealed class TeaTimeWithBorvintel(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.LookTopAndTake(Controller, 3, card => Effects.IsMember(card) && Quiet.HasTag(card, "Singing"));
    }
}
