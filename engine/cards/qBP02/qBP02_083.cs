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

        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsPurpleCheer) && Controller.Stage.All().Any(IsGervasko);

        public override void Resolve(GameState state)
        {
            MagicEvent.Use(Controller, state);
            Quiet.SendArchivedCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsGervasko, Prompts.OwnMember), Effects.IsPurpleCheer);
        }

        static bool IsGervasko(VeskamemStack member) => CardNames.Is(member, "Ovandrel Gervasko");
    }
}
