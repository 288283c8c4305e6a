using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>HP+10, and a cheer whenever Pivrenta Yolsmund downs an opponent with it.</summary>
public sealed class qSD14_011 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AlligatorHp(card, host), new AlligatorCheer(card, host)];

    sealed class AlligatorHp(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 10;
    }

    sealed class AlligatorCheer(CardInstance card, VeskamemStack host) : OnDowningOpponent(card, host)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Pivrenta Yolsmund");

        public override void Resolve(GameState state) => Effects.SendTopCheer(state, Controller);
    }
}
