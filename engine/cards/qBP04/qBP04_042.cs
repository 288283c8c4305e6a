using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Draws beside a friend with ID Gen 3, and hits the opposing collab with arms of her own making.</summary>
public sealed class qBP04_042 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Drusmeno(card), new CertifiedMasterpiece(card)];

    sealed class Drusmeno(CardInstance card) : ArtsEffect(card, "drusmeno")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.All().Any(member => member != self && Effects.HasTag(member, "ID Gen 3"))) Effects.Draw(Controller, 1);
        }
    }

    sealed class CertifiedMasterpiece(CardInstance card) : ArtsEffect(card, "Certified Masterpiece")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Attached(Controller, card => Effects.IsTool(card) && Effects.HasTag(card, "Lalvinox's Arms")) > 0)
                SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 30, Source);
        }
    }
}
