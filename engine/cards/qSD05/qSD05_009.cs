using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Finds a friend with DuVARSK, and hits harder beside one.</summary>
public sealed class qSD05_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ColoringTheWorld(card, host), new ThunderOfDeepPurpleBonus(card, host)];

    sealed class ColoringTheWorld(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, IsFriend, Prompts.DeckCard);

        static bool IsFriend(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.First } && Quiet.HasTag(card, "DuVARSK");
    }

    sealed class ThunderOfDeepPurpleBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Thunder of Deep Purple")
    {
        protected override int Amount => 30;

        protected override bool Applies(GameState state) =>
            Controller.Stage.All().Any(member => Quiet.HasTag(member, "DuVARSK") && !CardNames.Is(member, "Rebrasko Mandrevo"));
    }
}
