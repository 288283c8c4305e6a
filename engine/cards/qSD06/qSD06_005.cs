using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Sends a cheer to a member with tarviK.</summary>
public sealed class qSD06_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GoingOutWithZervolde(card, host)];

    sealed class GoingOutWithZervolde(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SendTopCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => Quiet.HasTag(member, "tarviK"), Prompts.OwnMember));
    }
}
