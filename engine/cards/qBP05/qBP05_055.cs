using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>An unhurt center sends Rurdessa Hulvadra a cheer at the end of the opponent's turn.</summary>
public sealed class qBP05_055 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Center == host) yield return new SleepyheadDemon(card, host);
    }

    sealed class SleepyheadDemon(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "gift:Sleepyhead Demon";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.End } && evt.ActingPlayer == state.Opponent(Controller)
            && Host.DamageTaken == 0 && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            if (UsedThisTurn(state, Used) || Controller.CheerDeck.Count == 0) return;
            if (!May("send the top card of your cheer deck to your 〈Rurdessa Hulvadra〉")) return;
            UseThisTurn(state, Used);
            Quiet.SendTopCheer(Controller, () => Effects.ChooseOwnNamed(Controller, "Rurdessa Hulvadra") ?? (HostIsOnStage ? Host : null));
        }
    }
}
