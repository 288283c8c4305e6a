using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Sends a cheer from the archive to a member with DuVARSK.</summary>
public sealed class qSD05_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LemmeHaveAWord(card)];

    sealed class LemmeHaveAWord(CardInstance card) : ArtsCheerFromArchiveToTag(card, "Lemme have a word", "DuVARSK");
}
