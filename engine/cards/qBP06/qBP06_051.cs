using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Trades a cheer for a card.</summary>
public sealed class qBP06_051 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Friendship(card)];

    sealed class Friendship(CardInstance card) : ArtsEffect(card, "Friendship")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardNames.Is(Controller.Oshi, "Rulquinel Fiskaren") && PaysCheer(self, Effects.IsCheer, "archive 1 cheer from this veskamem: draw 1 card"))
                Effects.Draw(Controller, 1);
        }
    }
}
