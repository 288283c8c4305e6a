using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Rolls to make an opposing back member rest, and hits harder for all who do.</summary>
public sealed class qBP04_055 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new KneelOverThere(card), new StarOfEdenBonus(card, host)];

    sealed class KneelOverThere(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) is not >= 3) return;
            if (VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, member => !member.Resting, Prompts.OpposingMember) is { } kneeling)
                kneeling.Resting = true;
        }
    }

    sealed class StarOfEdenBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "We Who Rule the Star of Eden!")
    {
        protected override int Amount => 10 * Count.Members(State.Opponent(Controller), member => member.Resting);
    }
}
