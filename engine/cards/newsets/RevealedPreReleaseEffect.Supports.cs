using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class RevealedPreReleaseEffect
{
    sealed class Support(CardInstance source) : SupportAbility(source), INamedAbility
    {
        public string SkillName => Source.Definition.Name ?? "";

        public override bool CanPay(GameState state) => new PreReleaseSupportPlay(Source, state).IsAllowed();

        protected override bool CanHelp(GameState state) => new PreReleaseSupportPlay(Source, state).CanHelp();

        public override void Resolve(GameState state)
        {
            if (Source.Definition.CardNumber != "qBP10-095") new PreReleaseSupportPlay(Source, state).Resolve();
            else if (Controller.Stage.Center is { } center) state.PersistentTriggers.Add(new ChickenDelay(Source, center, state.TurnNumber));
        }
    }

    /// <summary>At the start of the opponent's next performance phase, whoever is the center then slips away to the back and rests, if a partner covers for her.</summary>
    sealed class ChickenDelay(CardInstance source, VeskamemStack host, int turn) : CardAbility(source, host), IAutomaticAbility, INamedAbility, IDelayedAbilityState
    {
        public string SkillName => Source.Definition.Name ?? "";

        public string DelayedStateKey => string.Create(CultureInfo.InvariantCulture, $"chicken:{Source.InstanceId}:{Host.Cards[0].InstanceId}:{turn}");

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.Performance } && state.TurnNumber > turn && evt.ActingPlayer != Controller;

        public void Resolve(GameState state)
        {
            state.PersistentTriggers.Remove(this);
            var stage = Controller.Stage;
            if (stage.Collab is null || stage.Center is not { } center) return;
            (center.Resting, center.SkipNextReset) = (true, true);
            stage.Center = null;
            stage.Back.Add(center);
        }
    }

    /// <summary>A tool with a favourite member: she hits harder with it, and more happens when she downs somebody.</summary>
    sealed class Tool(CardInstance source, VeskamemStack host) : HostBonus(source, host), IAutomaticAbility, INamedAbility
    {
        public string SkillName => Source.Definition.Name ?? "";
        protected override int Damage => 20;

        bool HostIsFavourite => CardNames.Is(Host, Source.Definition.CardNumber == "qSD20-014" ? "Cundrevo Benvora" : "Kalbresa Yelgravis");

        protected override bool Applies(GameState state) => HostIsFavourite && Host.Attached.Contains(Source);

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.Source == Host && evt.ActingPlayer != Controller
            && HostIsFavourite && Host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second;

        public void Resolve(GameState state) => new PreReleaseSupportPlay(Source, state).ResolveTool();
    }
}
