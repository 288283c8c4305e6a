using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>HP+20; the opponent cannot hurt Pivrenta Yolsmund in the back.</summary>
public sealed class qBP02_093 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WinthorvaHpBonus(card, host), new WinthorvaDamagePrevention(card, host)];

    sealed class WinthorvaHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class WinthorvaDamagePrevention(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => Everything;

        protected override bool Applies(GameEvent evt, GameState state) =>
            evt.ActingPlayer == state.Opponent(Controller) && CardNames.Is(Host, "Pivrenta Yolsmund") && Controller.Stage.Back.Contains(Host);
    }
}
