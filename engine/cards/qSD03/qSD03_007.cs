using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Sends a cheer from the archive to a member with GAMERS.</summary>
public sealed class qSD03_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsLaughTogetherAgain(card, host)];

    sealed class LetsLaughTogetherAgain(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SendArchivedCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => Quiet.HasTag(member, "GAMERS"), Prompts.OwnMember), Effects.IsCheer, optional: true);
    }
}
