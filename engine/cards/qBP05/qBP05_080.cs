using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Draws, and finds a 1st among the next 5 cards.</summary>
public sealed class qBP05_080 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new DavEkCelebrationEffect(card);

    sealed class DavEkCelebrationEffect(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 2);
            TopCards.TakeOne(Controller, 5, Effects.IsFirst);
        }
    }
}
