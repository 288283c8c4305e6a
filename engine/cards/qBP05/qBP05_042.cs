using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds a 2nd with GAMERS in the first turn of the second player.</summary>
public sealed class qBP05_042 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsGoInTogether(card)];

    sealed class LetsGoInTogether(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, IsStar, Prompts.DeckCard);

        static bool IsStar(CardInstance card) => Effects.IsSecond(card) && Quiet.HasTag(card, "GAMERS");
    }
}
