using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits any opposing member, and spares a life.</summary>
public sealed class qBP04_043 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Aurdell(card)];

    sealed class Aurdell(CardInstance card) : ArtsEffect(card, "Aurdell")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.All(), 10, 1, lifeSafe: true);
    }
}
