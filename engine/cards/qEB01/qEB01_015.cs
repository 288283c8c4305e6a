using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Exchanges a cheer once two cards are stacked under her.</summary>
public sealed class qEB01_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheSpotNextToMeIsOpen(card)];

    sealed class TheSpotNextToMeIsOpen(CardInstance card) : ArtsEffect(card, "The Spot Next to Me Is Open...")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Effects.Stacked(self) >= 2 && Effects.ArchiveCheerFromStage(Controller, optional: true, helps: Controller.CheerDeck.Count > 0) is not null)
                Effects.SendTopCheer(state, Controller);
        }
    }
}
