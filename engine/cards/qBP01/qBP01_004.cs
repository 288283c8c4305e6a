using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Makes every die of a turn a 6, and saves the green cheers of a downed member.</summary>
public sealed class qBP01_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new LuckyRabbitActivation(card), new LuckyRabbitDieOverride(card), new LittleWildRabbits(card)];

    sealed class LuckyRabbitActivation(CardInstance card) : OshiSkillEffect(card, "Lucky Rabbit", perGame: true)
    {
        protected override void Apply(GameState state) => UseThisTurn(state, LuckyRabbitDieOverride.Active);
    }

    sealed class LuckyRabbitDieOverride(CardInstance card) : CardAbility(card), IReplacementAbility
    {
        internal const string Active = "sp_oshi_skill:Lucky Rabbit:active";

        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DieRolled && (evt.Source?.TopCard.Owner ?? Controller) == Controller && UsedThisTurn(state, Active);

        public GameEvent Replace(GameEvent evt, GameState state) => evt.WithAmount(6);
    }

    sealed class LittleWildRabbits(CardInstance card) : ReactiveOshiSkill(card, "Little Wild Rabbits~")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, Veskamem: not null } && evt.ActingPlayer == Controller && state.TurnPlayer != Controller
            && GreenCheers(evt).Any();

        protected override void Use(GameState state, GameEvent trigger)
        {
            foreach (var cheer in GreenCheers(trigger).Where(Controller.Archive.Cards.Contains).ToList())
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(Controller.Stage.All(), null, "Elige a quien va este cheer verde"));
        }

        static IEnumerable<CardInstance> GreenCheers(GameEvent evt) => (evt.ArchivedCheers ?? []).Where(cheer => cheer.Definition.Color == CardColor.Green);
    }
}
