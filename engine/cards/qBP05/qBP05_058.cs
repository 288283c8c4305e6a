using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Adds to the veska Power under her own oshi in the first turn of the second player.</summary>
public sealed class qBP05_058 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Sugoidekai(card)];

    sealed class Sugoidekai(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) =>
            state.IsFirstTurnOfSecondPlayer(Controller) && CardNames.Is(Controller.Oshi, "Borvintel Aldomeer");

        public override void Resolve(GameState state)
        {
            if (Controller.Deck.TakeFromTop() is { } top) Controller.VeskaPower.PlaceOnTop(top);
        }
    }
}
