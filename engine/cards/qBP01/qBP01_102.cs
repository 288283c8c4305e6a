using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds members with Singing among 4 cards.</summary>
public sealed class qBP01_102 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new IdolMicrophone(card);

    sealed class IdolMicrophone(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "Singing");
}
