using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Gives Lembrino Narvesca a Stone Axe back.</summary>
public sealed class qBP05_026 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TwilightResort(card)];

    sealed class TwilightResort(CardInstance card) : CollabAttachFromArchive(card, "Stone Axe", "Lembrino Narvesca");
}
