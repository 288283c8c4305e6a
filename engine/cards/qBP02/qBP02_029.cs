using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits the opposing collab.</summary>
public sealed class qBP02_029 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DrinkingAtHomeWithNuvarel(card)];

    sealed class DrinkingAtHomeWithNuvarel(CardInstance card) : CollabSpecialDamageToCollab(card, 20);
}
