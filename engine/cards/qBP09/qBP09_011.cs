using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP09;

/// <summary>Takes a hard day with a smile and two new cards.</summary>
public sealed class qBP09_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Sunshine(card, host), new DawnPatrol(card)];

    sealed class Sunshine(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, IsSpecialDamage: false, Amount: >= 100 } && evt.Veskamem == Host
            && state.TurnPlayer == state.Opponent(Controller) && !UsedThisGame(state, Key(state));

        public void Resolve(GameState state)
        {
            if (UsedThisGame(state, Key(state))) return;
            UseThisGame(state, Key(state));
            Effects.Draw(Controller, 2);
        }

        static string Key(GameState state) => string.Create(CultureInfo.InvariantCulture, $"sunshine:{state.TurnNumber}");
    }

    sealed class DawnPatrol(CardInstance card) : ArtsEffect(card, "Dawn Patrol")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Effects.Draw(Controller, 1);
    }
}
