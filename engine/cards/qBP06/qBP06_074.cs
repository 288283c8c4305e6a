using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strengthens the center for up to 3 supports used this turn.</summary>
public sealed class qBP06_074 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AmongAngels(card)];

    sealed class AmongAngels(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var supports = Math.Min(3, Controller.SupportsUsedThisTurn);
            if (supports > 0 && Controller.Stage.Center is { } center) state.AddArtsBonusUntilEndOfTurn(center, 10 * supports);
        }
    }
}
