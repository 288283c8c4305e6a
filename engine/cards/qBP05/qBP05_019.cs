using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Spends a cheer to heal a member with ID Gen 1.</summary>
public sealed class qBP05_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GoingOutWithGremolik(card, host)];

    sealed class GoingOutWithGremolik(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage
                || !PaysCheer(Host, Effects.IsCheer, "archive 1 cheer from this veskamem", helps: Controller.Stage.All().Any(IsHurtFriend))) return;
            if (Effects.ChooseOwn(Controller, IsHurtFriend, Prompts.DamagedMember) is { } patient) Effects.Heal(state, Controller, patient, 30);
        }

        static bool IsHurtFriend(VeskamemStack member) => member.DamageTaken > 0 && Quiet.HasTag(member, "ID Gen 1");
    }
}
