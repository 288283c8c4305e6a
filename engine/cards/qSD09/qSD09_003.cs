using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD09;

/// <summary>Hits the opposing center for every name with Gen 3.</summary>
public sealed class qSD09_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsWinThis(card, host)];

    sealed class LetsWinThis(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) =>
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10 * Count.Names(Controller, "Gen 3"), Source);
    }
}
