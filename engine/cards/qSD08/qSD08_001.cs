using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD08;

/// <summary>Strengthens a white center, and guards white members.</summary>
public sealed class qSD08_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new WhiteMic(card), new QuickGuard(card)];

    sealed class WhiteMic(CardInstance card) : OshiCenterEnhanceOnce(card, "White Mic", CardColor.White);

    sealed class QuickGuard(CardInstance card) : OshiGuard(card, "Quick Guard", CardColor.White);
}
