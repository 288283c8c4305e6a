using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Looks for a member of Gen 0.</summary>
public sealed class qBP03_059 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IfIMakeAPonThen(card)];

    sealed class IfIMakeAPonThen(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.LookTopAndTake(Controller, 3, card => Effects.IsMember(card) && Quiet.HasTag(card, "Gen 0"));
    }
}
