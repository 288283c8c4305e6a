using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Finds the three of TorVelDa among 4 cards.</summary>
public sealed class qSD02_012 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new CadmoralTorvelda(card);

    sealed class CadmoralTorvelda(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, names:
        ["Pivrenta Yolsmund", "Wistrova Sinthorva", "Dormatha Labrunek"]);
}
