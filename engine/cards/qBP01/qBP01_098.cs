using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Calls a cheer back.</summary>
public sealed class qBP01_098 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ThatIsMe(card)];

    sealed class ThatIsMe(CardInstance card) : CollabCheerFromArchive(card, null, optional: true);
}
