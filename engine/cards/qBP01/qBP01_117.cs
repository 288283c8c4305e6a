using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arts+10; leaves to soften a blow for Zedrimar Pemtravo.</summary>
public sealed class qBP01_117 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new FriendBonus(card, host), new FriendDamageReduction(card, host)];

    sealed class FriendBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class FriendDamageReduction(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility
    {
        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && CardNames.Is(Host, "Zedrimar Pemtravo")
            && state.TurnPlayer != Controller && Host.Attached.Contains(Source);

        public GameEvent Replace(GameEvent evt, GameState state) =>
            May("archive this mascot: the veskamem this mascot was attached to takes -30 Damage") && Quiet.Archive(Source, Host)
                ? evt.WithAmount(Math.Max(0, (evt.Amount ?? 0) - 30))
                : evt;
    }
}
