using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Endures the arts of 1st members.</summary>
public sealed class qBP06_072 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DidYouThinkThatYoudWin(card, host)];

    sealed class DidYouThinkThatYoudWin(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 30;

        protected override bool Applies(GameEvent evt, GameState state) =>
            evt is { IsSpecialDamage: false, Source.TopDefinition.BloomLevel: BloomLevel.First } && evt.ActingPlayer == state.Opponent(Controller);
    }
}
