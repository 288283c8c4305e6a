using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Strengthens a white center, and guards white members.</summary>
public sealed class qSD05_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new WhiteMicrophone(card), new QuickGuard(card)];

    sealed class WhiteMicrophone(CardInstance card) : OshiCenterEnhance(card, CardColor.White);

    sealed class QuickGuard(CardInstance card) : OshiGuard(card, "Quick Guard", CardColor.White);
}
