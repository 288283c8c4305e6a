using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds herself.</summary>
public sealed class qBP02_032 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SelgravissPirateCrew(card)];

    sealed class SelgravissPirateCrew(CardInstance card) : BloomEffect(card)
    {
        const string Used = "bloom_effect:Selgravis's Pirate Crew";

        protected override bool Applies(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) Quiet.SearchDeck(state, Controller, card => CardNames.Is(card, "Selgravis Nuvarel"), Prompts.DeckCard);
        }
    }
}
