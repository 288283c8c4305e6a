using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds a fan, and needs Plimsaro for her great art.</summary>
public sealed class qBP01_070 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Codependency(card), new TheFeastBegins(card)];

    sealed class Codependency(CardInstance card) : CardAbility(card), IArtsRule
    {
        public string ArtName => "Codependency";

        public bool CanUse(GameState state, VeskamemStack attacker) => attacker.Attached.Exists(card => CardNames.Is(card, "Plimsaro"));
    }

    sealed class TheFeastBegins(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, Effects.IsFan, Prompts.DeckCard);
    }
}
