using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds a green or blue cheer.</summary>
public sealed class qBP01_090 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LapisLazuli(card)];

    sealed class LapisLazuli(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var cheers = Controller.CheerDeck;
            if (CardChoice.PickOne(cheers.Cards, IsGreenOrBlueCheer, Prompts.DeckCard) is { } cheer)
            {
                CardChoice.Reveal([cheer]);
                if (Effects.ChooseOwn(Controller, null, Prompts.CheerRecipient) is { } member && cheers.Remove(cheer))
                    Effects.AttachCheer(state, Controller, cheer, member);
            }
            Effects.Shuffle(cheers.Cards, state.Rng);
        }

        static bool IsGreenOrBlueCheer(CardInstance card) => card.Definition is { CardType: CardType.Cheer, Color: CardColor.Green or CardColor.Blue };
    }
}
