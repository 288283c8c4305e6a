using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Look at the top 4 cards for members of Gen 4.</summary>
public sealed class qBP03_093 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuGen4(card);

    sealed class MarvuGen4(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, "Gen 4");
}
