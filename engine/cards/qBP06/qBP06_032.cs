using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Sends a cheer to another member with Justice.</summary>
public sealed class qBP06_032 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ForJustice(card, host)];

    sealed class ForJustice(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SendTopCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => member != Host && Quiet.HasTag(member, "Justice"), Prompts.OwnMember));
    }
}
