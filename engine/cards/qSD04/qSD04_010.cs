using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Beside Rurdessa Hulvadra she calls a cheer back.</summary>
public sealed class qSD04_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new EndravoAbility(card, host)];

    sealed class EndravoAbility(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is not { } center || !CardNames.Is(center, "Rurdessa Hulvadra")) return;
            var cheer = CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard);
            if (cheer is null) return;
            var recipient = VeskamemChoice.PickFor(Controller, Controller.Stage.All(), null, Prompts.CheerRecipient) ?? (HostIsOnStage ? Host : null);
            if (recipient is not null && Controller.Archive.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, recipient);
        }
    }
}
