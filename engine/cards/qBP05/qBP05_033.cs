using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder for her Plimsaro, and rolls cards into the archive until it is full enough.</summary>
public sealed class qBP05_033 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new AnnualViewingTraditionBonus(card, host), new SuchWonderfulCherryBlossoms(card)];

    sealed class AnnualViewingTraditionBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "New Annual Viewing Tradition")
    {
        protected override int Amount => 10 * Host.Attached.Count(card => CardNames.Is(card, "Plimsaro"));
    }

    sealed class SuchWonderfulCherryBlossoms(CardInstance card) : ArtsEffect(card, "Such Wonderful Cherry Blossoms!　40+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (Quiet.OfferDie(state, Source) is not { } die) return damageSoFar;
            Quiet.ArchiveTop(Controller, die);
            return Controller.Archive.Count >= 10 ? damageSoFar + 10 : damageSoFar;
        }
    }
}
