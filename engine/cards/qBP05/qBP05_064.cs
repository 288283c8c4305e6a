using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Brings two newcomers along in the first turn of the second player.</summary>
public sealed class qBP05_064 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Canvas(card)];

    sealed class Canvas(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state) =>
            Quiet.FetchFromDeck(state, Controller, Controller.Deck.Cards.Where(Effects.IsDebut).DistinctBy(card => card.Definition.Name).Take(2));
    }
}
