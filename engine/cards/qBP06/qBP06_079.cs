using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Receives an archived cheer.</summary>
public sealed class qBP06_079 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VarvonelDuckDance(card, host)];

    sealed class VarvonelDuckDance(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (HostIsOnStage)
                Quiet.Attach(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard), Controller.Archive, Host);
        }
    }
}
