using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Rolls for special damage, and on her lucky numbers for a card.</summary>
public sealed class qBP03_026 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OurRendezvous(card)];

    sealed class OurRendezvous(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) is not { } die || die == 1) return;
            if (die is 3 or 5) Effects.Draw(Controller, 1);
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10, Source);
        }
    }
}
