using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Draws 2 cards, and rolls for a Debut or one more.</summary>
public sealed class qBP02_084 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Berquinel24(card);

    sealed class Berquinel24(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 2);
            switch (Quiet.Die(state))
            {
                case 3 or 5 or 6:
                    Quiet.SearchDeck(state, Controller, Effects.IsDebut, Prompts.DeckCard);
                    break;
                case 2 or 4:
                    Effects.Draw(Controller, 1);
                    break;
            }
        }
    }
}
