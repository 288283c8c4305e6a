using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Calls up to three of herself in the first turn of who went second.</summary>
public sealed class qEB01_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new UmYoureSuggestingATripToTheBeach(card)];

    sealed class UmYoureSuggestingATripToTheBeach(CardInstance card) : CollabIfWentSecond(card)
    {
        const int Party = 3;

        protected override void Apply(GameState state)
        {
            var (stage, deck) = (Controller.Stage, Controller.Deck);
            var room = Math.Clamp(stage.StageLimit - stage.Count, 0, Party);
            var called = CardChoice.PickMany(deck.Cards, 0, room, IsPlainFastrova, "Elige hasta 3 Celvanti Fastrova Debut");
            foreach (var card in called)
                if (deck.Remove(card)) Effects.PlaceOnStage(state, Controller, card);
            Effects.Shuffle(deck.Cards, state.Rng);
            if (called.Count == Party) Effects.HandToDeckBottom(Controller, 1);
        }

        static bool IsPlainFastrova(CardInstance card) =>
            Effects.IsMember(card) && CardNames.Is(card, "Celvanti Fastrova") && DeckValidation.IsDebutWithAnyNumber(card.Definition);
    }
}
