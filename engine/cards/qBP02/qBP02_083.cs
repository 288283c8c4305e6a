using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Archive 1 veska Power to send a purple cheer from the archive to Ovandrel Gervasko.</summary>
public sealed class qBP02_083 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MagicDresser(card);

    sealed class MagicDresser(CardInstance card) : PowerPaidSupport(card)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && !MagicEvent.WasUsed(Controller, state);

        public override void Resolve(GameState state)
        {
            MagicEvent.Use(Controller, state);
            var member = VeskamemChoice.PickOne(Controller.Stage.All(), candidate => CardNames.Is(candidate, "Ovandrel Gervasko"), Prompts.OwnMember);
            Quiet.Attach(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsPurpleCheer, Prompts.ArchiveCard), Controller.Archive, member);
        }
    }
}
