using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An oshi of the newest sets: her printed skills say which abilities she has, her card number what they do.</summary>
public abstract partial class NewSetOshiEffect : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (self.Owner.Oshi != self) yield break;
        foreach (var skill in self.Definition.Skills)
        {
            if (skill.Kind == "sp_oshi_skill") yield return new Skill(self, skill.Name ?? "", sp: true);
            else if (skill.Kind == "oshi_skill" && CardNumber is "qBP08-007" or "qBP09-005") yield return new EndPhaseSkill(self, skill.Name ?? "");
            else if (skill.Kind == "oshi_skill") yield return new Skill(self, skill.Name ?? "", sp: false);
        }
        if (CardNumber is "qBP09-001" or "qBP09-007") yield return new Stage(self);
        if (CardNumber is "qBP09-002" or "qBP09-003" or "qBP09-004" or "qBP09-005") yield return new ReactiveStage(self);
    }

    /// <summary>A skill that the player uses.</summary>
    sealed class Skill(CardInstance source, string skillName, bool sp) : OshiSkillEffect(source, skillName, sp)
    {
        readonly bool isSp = sp;

        public override bool CanPay(GameState state) =>
            base.CanPay(state) && (Source.Definition.CardNumber != "qBP09-004" || NewSetOshiSkills.ArmsOf(Controller).Count() > 1);

        protected override bool CanHelp(GameState state) => new NewSetOshiSkills(Source, state, isSp, VeskaPowerPaid).CanHelp();

        protected override void Apply(GameState state) => new NewSetOshiSkills(Source, state, isSp, VeskaPowerPaid).Resolve();
    }

    /// <summary>A skill that is offered when the player's end phase starts.</summary>
    sealed class EndPhaseSkill(CardInstance source, string skillName) : ReactiveOshiSkill(source, skillName), INamedAbility
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.End } && evt.ActingPlayer == Controller
            && (Source.Definition.CardNumber == "qBP08-007"
                ? Controller.Stage.Center is { PerformedArtsThisPerformancePhase: true } center && CardNames.Is(center, "Ailbreth Calderis")
                : Controller.ArtsUsedThisTurn > 0);

        protected override bool CanHelp(GameState state, GameEvent trigger) => new NewSetOshiSkills(Source, state, sp: false, Cost).CanHelp();

        protected override void Use(GameState state, GameEvent trigger) => new NewSetOshiSkills(Source, state, sp: false, Cost).Resolve();
    }

    /// <summary>A stage skill that is always on.</summary>
    sealed class Stage(CardInstance source) : CardAbility(source), IContinuousAbility, INamedAbility
    {
        public string SkillName => AbilityNames.Printed(Source, "oshi_stage_skill");

        public bool IsActive(GameState state) => Controller.Oshi == Source;

        public void Apply(ContinuousEffectContext context)
        {
            if (context.Layer != ContinuousLayer.Numeric || context.Target.TopCard.Owner != Controller) return;
            if (!CardNames.ShareName(context.Target.TopDefinition, Source.Definition)) return;
            if (Source.Definition.CardNumber == "qBP09-001") context.AddNumeric("cost_reduction_white", 1);
            else context.AddNumeric(EffectiveStats.ArtsBonusKey, ArchivedDrinks < 5 ? 20 : 50);
        }

        int ArchivedDrinks =>
            Controller.Archive.Cards.Count(card => Effects.IsSupport(card) && Effects.HasTag(card, "Cabrinth's Alcohol"));
    }

    /// <summary>A stage skill that answers something.</summary>
    sealed class ReactiveStage(CardInstance source) : CardAbility(source), IAutomaticAbility, INamedAbility
    {
        public string SkillName => AbilityNames.Printed(Source, "oshi_stage_skill");

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            if (Controller.Oshi != Source) return false;
            return evt.ActingPlayer == Controller && !IsUsed(state) && Source.Definition.CardNumber switch
            {
                "qBP09-002" => evt.Type == GameEventType.BatonPassPerformed && CardNames.Is(evt.Veskamem, "Rebrasko Mandrevo"),
                "qBP09-003" => evt.Type == GameEventType.CardPlayed && CardNames.Is(evt.Card, "Gyudon"),
                "qBP09-004" => evt is { Type: GameEventType.CardPlayed, Card: { } tool } && Effects.IsTool(tool) && Effects.HasTag(tool, "Lalvinox's Arms")
                    && CardNames.Is(evt.Veskamem, "Lalvinox Hesvarin"),
                // A center that is inspired stays so for the turn.
                "qBP09-005" => evt.Type == GameEventType.ArtsPerformed && CardNames.Is(evt.Veskamem, "Wivrenta Julquinel")
                    && Controller.Stage.Center is { AllowedExtraArtsDifferentlyNamed: false } center && CardNames.Is(center, "Wivrenta Julquinel"),
                _ => false,
            };
        }

        public void Resolve(GameState state)
        {
            if (Source.Definition.CardNumber == "qBP09-005")
            {
                if (CardNames.Is(Controller.Stage.Center, "Wivrenta Julquinel")) Controller.Stage.Center!.AllowedExtraArtsDifferentlyNamed = true;
                return;
            }
            if (IsUsed(state)) return;
            state.IncrementUsage(Source, Key(state));
            switch (Source.Definition.CardNumber)
            {
                case "qBP09-002":
                    Quiet.Charge(Controller);
                    break;
                case "qBP09-003":
                    ServeRegular(state);
                    break;
                case "qBP09-004":
                    Effects.Draw(Controller, 2);
                    break;
            }
        }

        void ServeRegular(GameState state)
        {
            Effects.SendTopCheerTo(state, Controller, () => Effects.ChooseOwn(Controller, member => CardNames.Is(member, "Zembrisa Yambrosa"), "Elige Yambrosa"));
            if (Controller.Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second)) Effects.Draw(Controller, 1);
        }

        bool IsUsed(GameState state) => state.GetUsageCount(Source, Key(state)) > 0;

        static string Key(GameState state) => PerTurnKey("oshi_stage_skill", state);
    }
}
