using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Rolls for special damage, and on her lucky numbers hits the collab too.</summary>
public sealed class qBP03_028 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Wastrova(card)];

    sealed class Wastrova(CardInstance card) : ArtsEffect(card, "Wastrova! (｀・ω・´)🌸")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Quiet.OfferDie(state, Source) is not { } die || die == 1) return;
            var opposing = state.Opponent(Controller).Stage;
            SpecialDamage.Deal(state, opposing.Center, 20, Source);
            if (die is 3 or 5) SpecialDamage.Deal(state, opposing.Collab, 20, Source);
        }
    }
}
