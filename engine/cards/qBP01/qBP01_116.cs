using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arts+10; Cyrvadel Elvinoth strikes back once per turn.</summary>
public sealed class qBP01_116 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new CarmuvelBonus(card, host), new CarmuvelElvinothRetaliation(card, host)];

    sealed class CarmuvelBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class CarmuvelElvinothRetaliation(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "mascot:Carmuvel:Elvinoth";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && CardNames.Is(Host, "Cyrvadel Elvinoth")
            && state.TurnPlayer != Controller && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            // An art and its side effect may both hit before the first answer.
            if (UseOnceThisTurn(state, Used)) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
        }
    }
}
