using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>A red cheer for Roscavel Zormenda; the opponent may draw when she is downed.</summary>
public sealed class qBP03_107 : AttachedCard
{
    const string Friend = "Roscavel Zormenda";

    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, Friend);

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new SixtyTwoJDownedDraw(card, host), new SixtyTwoJRegardedAsCheer(card, host)];

    sealed class SixtyTwoJDownedDraw(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemDowned)
    {
        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            using var chooser = CardChoice.AskedOf(opponent);
            if (May("draw 1 card")) Effects.Draw(opponent, 1);
        }
    }

    sealed class SixtyTwoJRegardedAsCheer(CardInstance card, VeskamemStack host) : CountsAsCheer(card, host, Friend, CardColor.Red);
}
