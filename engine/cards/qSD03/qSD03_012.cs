using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Finds the staff of Dovero Runstruction among 4 cards.</summary>
public sealed class qSD03_012 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new DoveroRunstruction(card);

    sealed class DoveroRunstruction(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, names:
        ["Elmiren Taldomir", "Purdessa Ulgravis", "Wistrova Sinthorva", "Pivrenta Yolsmund", "Kravmo+ Helmuvras", "Melvarka Welquara"]);
}
