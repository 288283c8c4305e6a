using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD08;

/// <summary>Finds a Debut with Gen 4, and hits harder for every Summer.</summary>
public sealed class qSD08_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IllHearYouOut(card, host), new SuperDarlingBonus(card, host)];

    sealed class IllHearYouOut(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, IsGen4Debut, Prompts.DeckCard);

        static bool IsGen4Debut(CardInstance card) => Effects.IsDebut(card) && Quiet.HasTag(card, "Gen 4");
    }

    sealed class SuperDarlingBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Everyone's Super Darling")
    {
        protected override int Amount => 10 * Count.Members(Controller, member => Quiet.HasTag(member, "Summer"));
    }
}
