using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>HP+20, and Arts+20 for Carnolth Varvonel when both stages hold 10 cheers.</summary>
public sealed class qBP04_104 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VarvonelDuckBonus(card, host)];

    sealed class VarvonelDuckBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
        protected override int Damage =>
            CardNames.Is(Host, "Carnolth Varvonel") && Count.Cheers(Controller) + Count.Cheers(State.Opponent(Controller)) >= 10 ? 20 : 0;
    }
}
