using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits the opposing collab.</summary>
public sealed class qBP01_057 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Appointment(card), new LureYouIn(card)];

    sealed class Appointment(CardInstance card) : CollabSpecialDamageToCollab(card, 10);

    sealed class LureYouIn(CardInstance card) : ArtsEffect(card, "I'll Lure You in with Wings Darker than Black")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 10, Source);
    }
}
