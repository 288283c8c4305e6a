using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Finds the crew of Ulmestra Construction among 4 cards.</summary>
public sealed class qSD07_014 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new UlmestraConstruction(card);

    sealed class UlmestraConstruction(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, names:
        ["Ulmestra Cerovin", "Jervisca Golsmund", "Roscavel Zormenda", "Kormalin Molsmund", "Zembrisa Yambrosa"]);
}
