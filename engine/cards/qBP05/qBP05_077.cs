using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds the four of the circus among 4 cards.</summary>
public sealed class qBP05_077 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new BakatareCircus(card);

    sealed class BakatareCircus(CardInstance card) : SupportLookTopRevealVeskamem(
        card, handLimit: true, names: ["Ulmestra Cerovin", "Pivrenta Yolsmund", "Ulvarin Kelquara", "Jervisca Golsmund"]);
}
