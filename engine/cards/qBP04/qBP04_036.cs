using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Picks on the opposing collab, and draws for it.</summary>
public sealed class qBP04_036 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new KeepingAllTheDeliciousFoodToMyself(card), new Heehee(card)];

    sealed class KeepingAllTheDeliciousFoodToMyself(CardInstance card) : BloomSpecialDamageToCollab(card, 20);

    sealed class Heehee(CardInstance card) : ArtsEffect(card, "Heehee")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (target == state.Opponent(Controller).Stage.Collab) Effects.Draw(Controller, 1);
        }
    }
}
