using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls for a mascot.</summary>
public sealed class qBP01_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IdolNivrenta(card)];

    sealed class IdolNivrenta(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) is not { } die) return;
            if (die <= 3 && CardChoice.PickOne(Controller.Deck.Cards, Effects.IsMascot, Prompts.DeckCard) is { } mascot)
                Quiet.Attach(mascot, Controller.Deck, Effects.ChooseHolder(Controller, mascot));
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
