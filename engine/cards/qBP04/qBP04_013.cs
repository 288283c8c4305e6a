using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds one support card with YEDRIMAR LABO by another.</summary>
public sealed class qBP04_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BrenquilasAwakening(card)];

    sealed class BrenquilasAwakening(CardInstance card) : ArtsEffect(card, "Brenquila's Awakening")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(IsFromTheLabo)) Quiet.SearchDeck(state, Controller, IsFromTheLabo, "Elige una Support #YEDRIMAR LABO");
        }

        static bool IsFromTheLabo(CardInstance card) => Effects.IsSupport(card) && Effects.HasTag(card, "YEDRIMAR LABO");
    }
}
