using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class RevealedPreReleaseEffect
{
    sealed class Oshi(CardInstance source, string skillName, bool sp) : OshiSkillEffect(source, skillName, sp), IVeskaPowerCardsPaid
    {
        readonly bool isSp = sp;

        public IReadOnlyList<CardInstance> VeskaPowerCardsPaid { get; set; } = [];

        public override bool CanPay(GameState state) => base.CanPay(state) && Source.Definition.CardNumber switch
        {
            "qBP10-003" when isSp => Controller.Stage.Center is { TopDefinition.BloomLevel: BloomLevel.Second } center && CardNames.Is(center, "Lembrino Narvesca"),
            "qBP10-004" => Controller.Stage.Collab is { } collab && Effects.HasTag(collab, "DuVARSK"),
            _ => true,
        };

        protected override bool CanHelp(GameState state) => new PreReleaseOshiSkills(Source, state, isSp).CanHelp();

        protected override void Apply(GameState state) => new PreReleaseOshiSkills(Source, state, isSp, VeskaPowerCardsPaid).Resolve();
    }

    sealed class OshiStage(CardInstance source, string name) : CardAbility(source), IAutomaticAbility, INamedAbility
    {
        VeskamemStack? member;

        public string SkillName => name;

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            var triggers = evt.ActingPlayer == Controller && Source.Definition.CardNumber switch
            {
                "qSD20-001" => evt.Type == GameEventType.VeskamemCollabed && CardNames.Is(Controller.Stage.Center, "Cundrevo Benvora"),
                "qSD21-001" => evt.Type == GameEventType.VeskamemCollabed && CardNames.Is(Controller.Stage.Center, "Kalbresa Yelgravis"),
                "qBP10-001" => evt is { Type: GameEventType.ArtsPerformed, Amount: 3 } && CardNames.Is(evt.Veskamem, "Nabrunek Yobrevan"),
                "qBP10-005" => evt is { Type: GameEventType.PhaseStarted, Phase: Phase.End },
                _ => false,
            };
            if (triggers) member = evt.Veskamem;
            return triggers;
        }

        public void Resolve(GameState state) => new PreReleaseOshiSkills(Source, state).ResolveStageSkill(member);
    }

    /// <summary>The fourth art of a turn hits harder. While its damage is counted, three are done.</summary>
    sealed class YobrevanFourthBonus(CardInstance source) : CardAbility(source), IContinuousAbility
    {
        public bool IsActive(GameState state) => Controller.ArtsUsedThisTurn == 3;

        public void Apply(ContinuousEffectContext context)
        {
            if (context.Layer == ContinuousLayer.Numeric && Controller.Stage.All().Contains(context.Target) && CardNames.Is(context.Target, "Nabrunek Yobrevan"))
                context.AddNumeric(EffectiveStats.ArtsBonusKey, 30);
        }
    }

    sealed class YobrevanReactive(CardInstance source, string skillName) : ReactiveOshiSkill(source, skillName)
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, IsSpecialDamage: false, Source: { LastPerformedArtsOrdinal: 4 } shooter }
            && evt.ActingPlayer != Controller && shooter.TopCard.Owner == Controller && CardNames.Is(shooter, "Nabrunek Yobrevan");

        protected override void Use(GameState state, GameEvent trigger)
        {
            if (Controller.Life.Count > 1) Effects.Draw(Controller, 3);
            else if (Controller.Life.Count == 1) Effects.ReduceLifeByAbility(state, Source, state.Opponent(Controller));
        }
    }
}
