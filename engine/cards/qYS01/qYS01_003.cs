using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qYS01;

/// <summary>Strengthens a red collab, and brings a red member back from the archive.</summary>
public sealed class qYS01_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new RedBaton(card), new NowOnceMore(card)];

    sealed class RedBaton(CardInstance card) : OshiCollabEnhanceOnce(card, "Red Baton", CardColor.Red);

    sealed class NowOnceMore(CardInstance card) : OshiMemberFromArchive(card, "Now! Once more!", CardColor.Red);
}
