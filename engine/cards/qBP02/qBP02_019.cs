using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Sends a cheer from the archive.</summary>
public sealed class qBP02_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HowToTurnYourFriendsHalu(card)];

    sealed class HowToTurnYourFriendsHalu(CardInstance card) : CollabCheerFromArchive(card, tag: null, optional: true);
}
