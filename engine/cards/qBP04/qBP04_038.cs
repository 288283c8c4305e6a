using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits the opposing center and collab, and hits harder for every card under her.</summary>
public sealed class qBP04_038 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WhereAreYouLooking(card), new PervBonus(card, host)];

    sealed class WhereAreYouLooking(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            foreach (var member in state.Opponent(Controller).Stage.Front()) SpecialDamage.Deal(state, member, 10, Source);
        }
    }

    sealed class PervBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Perv♥♥")
    {
        protected override int Amount => 20 * Effects.Stacked(Host);
    }
}
