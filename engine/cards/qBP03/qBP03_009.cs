using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Calls for the first Pel-varns.</summary>
public sealed class qBP03_009 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new AreYouThereEveryone(card)];

    sealed class AreYouThereEveryone(CardInstance card) : ArtsEffect(card, "Are you there, Everyone?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Effects.AttachedNamed(Controller, "Pel-varns") > 0) return;
            if (CardChoice.PickOne(Controller.Deck.Cards, card => CardNames.Is(card, "Pel-varns"), "Elige un Pel-varns") is { } fan)
                Quiet.Attach(fan, Controller.Deck, Effects.ChooseHolder(Controller, fan, null, "Elige a quien se lo pegas"));
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
