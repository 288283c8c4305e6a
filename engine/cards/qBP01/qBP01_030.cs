using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Strengthens center and collab with Promise.</summary>
public sealed class qBP01_030 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FillTheStageWithHope(card)];

    sealed class FillTheStageWithHope(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.Strengthen(state, Controller.Stage.Front().Where(member => Quiet.HasTag(member, "Promise")), 30);
    }
}
