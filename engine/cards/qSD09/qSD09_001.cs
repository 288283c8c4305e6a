using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD09;

/// <summary>Strengthens a red center, and brings a red member back from the archive.</summary>
public sealed class qSD09_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new RedMic(card), new ComeAgain(card)];

    sealed class RedMic(CardInstance card) : OshiCenterEnhanceOnce(card, "Red Mic", CardColor.Red);

    sealed class ComeAgain(CardInstance card) : OshiMemberFromArchive(card, "Come Again!", CardColor.Red, "Elige un miembro rojo de tu archive");
}
