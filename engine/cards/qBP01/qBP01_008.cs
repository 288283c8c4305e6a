using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rains archived cheers on members with ID, and damage on the opponent.</summary>
public sealed class qBP01_008 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Rainmaking(card), new RainShamanism(card)];

    sealed class Rainmaking(CardInstance card) : OshiSkillEffect(card, "Rainmaking", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(IsIndonesian);

        protected override void Apply(GameState state)
        {
            var members = Controller.Stage.All().Where(IsIndonesian).ToList();
            if (members.Count == 0) return;
            var cheers = Controller.Archive.Cards.Where(Effects.IsCheer).Take(5).ToList();
            for (var i = 0; i < cheers.Count; i++) Quiet.Attach(cheers[i], Controller.Archive, members[i % members.Count]);
        }

        static bool IsIndonesian(VeskamemStack member) => Quiet.HasTag(member, "ID");
    }

    sealed class RainShamanism(CardInstance card) : ReactiveOshiSkill(card, "Rain Shamanism")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.CheerArchived, Source.TopDefinition.Color: CardColor.Blue } && IsOnStage(Controller, evt.Source);

        protected override bool CanHelp(GameState state, GameEvent trigger) => state.Opponent(Controller).Stage.Count > 0;

        protected override void Use(GameState state, GameEvent trigger) => SpecialDamage.Deal(
            state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.All(), null, Prompts.OpposingMember), 20, Source);
    }
}
