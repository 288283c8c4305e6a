using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds a friend with GAMERS, and strengthens one.</summary>
public sealed class qBP05_071 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MelvarkaFamily(card), new Yb2(card)];

    sealed class MelvarkaFamily(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, IsFriend, Prompts.DeckCard);

        static bool IsFriend(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.First, IsBuzz: false } && Quiet.HasTag(card, "GAMERS");
    }

    sealed class Yb2(CardInstance card) : ArtsEffect(card, "YB-2　50+")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.StrengthenChosen(state, Controller, 30, member => Quiet.HasTag(member, "GAMERS"));
    }
}
