using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Arts+10, and Zervolde Drumvase strikes back once a turn.</summary>
public sealed class qSD06_011 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new ZulvarreBonus(card, host);
        if (CardNames.Is(host, "Zervolde Drumvase") && host.TopDefinition.BloomLevel != BloomLevel.Debut) yield return new ZulvarreRetaliate(card, host);
    }

    sealed class ZulvarreBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class ZulvarreRetaliate(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "tool:Zulvarre";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && state.TurnPlayer != Controller && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            // One attack can hurt her twice, and both hits trigger before the first answer.
            if (UseOnceThisTurn(state, Used)) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
        }
    }
}
