using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qYS01;

/// <summary>Strengthens a white collab, and guards white members.</summary>
public sealed class qYS01_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new WhiteBaton(card), new QuickGuard(card)];

    sealed class WhiteBaton(CardInstance card) : OshiCollabEnhanceOnce(card, "White Baton", CardColor.White);

    sealed class QuickGuard(CardInstance card) : OshiGuard(card, "Quick Guard", CardColor.White);
}
