using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds a friend with Gen 3 when she has just grown up.</summary>
public sealed class qBP02_016 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HeroicFigure(card, host)];

    sealed class HeroicFigure(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => BloomedFromDebut;

        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, IsFriend, Prompts.DeckCard);

        static bool IsFriend(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.First or BloomLevel.Spot }
            && Quiet.HasTag(card, "Gen 3");
    }
}
