using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Arts+10 until its member is hurt.</summary>
public sealed class qBP02_102 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new PalvetroBonus(card, host), new PalvetroArchiveOnDamage(card, host)];

    sealed class PalvetroBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class PalvetroArchiveOnDamage(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility
    {
        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && Host.Attached.Contains(Source);

        public bool HasPrice(GameState state) => true;

        public GameEvent Replace(GameEvent evt, GameState state)
        {
            Quiet.Archive(Source, Host);
            return evt;
        }
    }
}
