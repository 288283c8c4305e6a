using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds a blade or its guardian, and burns a cheer for a card.</summary>
public sealed class qBP06_036 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LaidBackNightDate(card), new HappinessAfterABath(card)];

    sealed class LaidBackNightDate(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, Fits, Prompts.DeckCard);

        // By the printed name alone.
        static bool Fits(CardInstance card) => card.Definition.Name is "Asura & Rakshasa" or "Demon Blade Asura" or "Sastrova";
    }

    sealed class HappinessAfterABath(CardInstance card) : ArtsEffect(card, "Happiness After a Bath")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysTopCheer()) Effects.Draw(Controller, 1);
        }
    }
}
