using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Burns a cheer to bring an Ulbresca Odvarsa back.</summary>
public sealed class qBP06_087 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new ShimejiDance(card);

    sealed class ShimejiDance(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "your Oshi veskamem is <Ulbresca Odvarsa>";

        public override bool CanPay(GameState state) => IsOdvarsa(Controller.Oshi);

        protected override bool CanHelp(GameState state) => Controller.CheerDeck.Count > 0 || Controller.Archive.Cards.Exists(IsOdvarsa);

        public override void Resolve(GameState state)
        {
            Quiet.ArchiveTopCheers(Controller);
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, IsOdvarsa, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool IsOdvarsa(CardInstance card) => CardNames.Is(card, "Ulbresca Odvarsa");
    }
}
