using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Archive a cheer to search the deck for a 1st or 2nd member.</summary>
public sealed class qSD01_019 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new AmazingPc(card);

    sealed class AmazingPc(CardInstance card) : SupportAbility(card)
    {
        bool costPaid;

        public override string? Condition => "archive 1 cheer from your stage";

        public override bool CanPay(GameState state) => Count.Cheers(Controller) > 0;

        public override void PayCost(GameState state) => costPaid = Effects.ArchiveCheerFromStage(Controller, optional: false) is not null;

        public override void Resolve(GameState state)
        {
            if (costPaid) Effects.SearchDeckToHand(state, Controller, IsBloomed);
        }

        static bool IsBloomed(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, IsBuzz: false, BloomLevel: BloomLevel.First or BloomLevel.Second };
    }
}
