using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Takes a cheer from the archive when the opponent's performances cost a life.</summary>
public sealed class qBP03_083 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WhatTheHeck(card, host)];

    sealed class WhatTheHeck(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.Performance or Phase.End } && evt.ActingPlayer == state.Opponent(Controller);

        public void Resolve(GameState state)
        {
            var life = Controller.Life.Count;
            var key = (Source.InstanceId, string.Create(CultureInfo.InvariantCulture, $"calderis-life:{state.TurnNumber}"));
            if (state.CurrentPhase == Phase.Performance)
            {
                // One more than the lives, so that none is told from never counted.
                state.AbilityUsageCounts[key] = life + 1;
                return;
            }
            if (!HostIsOnStage || !state.AbilityUsageCounts.TryGetValue(key, out var before) || life >= before - 1) return;
            var cheer = CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, "Puedes mandar 1 cheer del archive a Calderis");
            Quiet.Attach(cheer, Controller.Archive, Host);
        }
    }
}
