using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Calls a member back when 3 lives are left.</summary>
public sealed class qBP02_077 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new RetroPc(card);

    sealed class RetroPc(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "your life is 3 or less";

        public override bool CanPay(GameState state) => Controller.Life.Count <= 3;

        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsMember);

        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsMember, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
    }
}
