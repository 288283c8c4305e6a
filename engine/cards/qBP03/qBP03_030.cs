using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Gambles as the center, and hits harder for each 62J.</summary>
public sealed class qBP03_030 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Center == host) yield return new EliteGamble(card, host);
        yield return new EliteShrineMaidenBonus(card, host);
        yield return new EliteShrineMaidenEffect(card, host);
    }

    static int Count62J(VeskamemStack member) => member.Attached.Count(card => CardNames.Is(card, "62J"));

    sealed class EliteGamble(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "gift:Elite Gamble";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.PhaseStarted && state.CurrentPhase == Phase.Main && state.TurnPlayer == Controller
            && Count62J(Host) > 0 && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            if (!HostIsOnStage || UsedThisTurn(state, Used) || !CardChoice.Confirm(Source, Prompts.RollDie)) return;
            UseThisTurn(state, Used);
            if (Quiet.Die(state) is 3 or 5) state.AddArtsBonusUntilEndOfTurn(Host, 50);
        }
    }

    sealed class EliteShrineMaidenBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20 * Count62J(Host);
    }

    sealed class EliteShrineMaidenEffect(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Elite Shrine Maiden　120+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => 20 * Count62J(host);
    }
}
