using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Makes baton passes cheaper for Melvarka Welquara.</summary>
public sealed class qBP03_111 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Melvarka Welquara");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ToscavelCostReduction(card, host)];

    // A mark without numbers: the baton pass counts the fans itself.
    sealed class ToscavelCostReduction(CardInstance card, VeskamemStack host) : HostBonus(card, host);
}
