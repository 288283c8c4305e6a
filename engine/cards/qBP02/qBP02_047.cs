using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls to move an opposing cheer, and hits harder the more the center has.</summary>
public sealed class qBP02_047 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new MischiefMagic(card), new VioletMagicSideEffect(card)];

    sealed class MischiefMagic(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) >= 4) Mischief.MoveOpposingCheer(state, Source);
        }
    }

    sealed class VioletMagicSideEffect(CardInstance card) : ArtsEffect(card, "Violet Magic")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (opposing.Center is not { } center) return;
            var damage = 20 * center.Attached.Count(Effects.IsCheer);
            SpecialDamage.Deal(state, center, damage, Source);
            SpecialDamage.Deal(state, opposing.Collab, damage, Source);
        }
    }
}
