using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Strengthens a red center, and brings a red member back from the archive.</summary>
public sealed class qSD02_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new RedMicrophone(card), new NowOnceMore(card)];

    sealed class RedMicrophone(CardInstance card) : OshiCenterEnhanceOnce(card, "Red Microphone", CardColor.Red);

    sealed class NowOnceMore(CardInstance card) : OshiMemberFromArchive(card, "Now! Once More!", CardColor.Red);
}
