using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Grown from a Debut, finds Relquara Ralbrino to play with.</summary>
public sealed class qBP03_038 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ItsPlaytime(card, host)];

    sealed class ItsPlaytime(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => BloomedFromDebut;

        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, IsFirstRelquara, Prompts.DeckCard);

        static bool IsFirstRelquara(CardInstance card) => Effects.IsFirst(card) && CardNames.Is(card, "Relquara Ralbrino");
    }
}
