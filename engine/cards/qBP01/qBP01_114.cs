using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arts+20 that hurt a little; a bloomed Lembrino Narvesca draws when she is healed.</summary>
public sealed class qBP01_114 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new StoneAxeBonus(card, host);
        yield return new StoneAxeRecoil(card, host);
        if (CardNames.Is(host, "Lembrino Narvesca") && host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second)
            yield return new StoneAxeLembrinoDraw(card, host);
    }

    sealed class StoneAxeBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20;
    }

    sealed class StoneAxeRecoil(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        public override void Resolve(GameState state)
        {
            if (HostIsOnStage) SpecialDamage.Deal(state, Host, 10, Source);
        }
    }

    sealed class StoneAxeLembrinoDraw(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "tool:Stone Axe:Lembrino restore draw";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.HpRestored && evt.Veskamem == Host && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            // Two restorations may trigger it before the first one is answered.
            if (UseOnceThisTurn(state, Used)) Effects.Draw(Controller, 1);
        }
    }
}
