using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>In front she takes less from opposing 1st members.</summary>
public sealed class qBP04_068 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SpecialComboSet(card, host)];

    sealed class SpecialComboSet(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 20;
        protected override bool Applies(GameEvent evt, GameState state) =>
            Controller.Stage.Front().Contains(Host) && evt.ActingPlayer == state.Opponent(Controller)
            && evt.Source is { TopDefinition.BloomLevel: BloomLevel.First };
    }
}
