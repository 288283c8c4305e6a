using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Strengthens a Lobrevan Brenquila who is equipped for it, and has her assistants step in for her.</summary>
public sealed class qBP04_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BrenquilaExperimenting(card), new AssistantsMmmwah(card)];

    sealed class BrenquilaExperimenting(CardInstance card) : OshiSkillEffect(card, "Brenquila Experimenting", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(IsEquipped);

        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), IsEquipped, Prompts.OwnMember) is { } member) state.AddArtsBonusUntilEndOfTurn(member, 30);
        }

        static bool IsEquipped(VeskamemStack member) =>
            CardNames.Is(member, "Lobrevan Brenquila")
            && member.Attached.Exists(card => Effects.IsSupport(card) && Quiet.HasTag(card, "YEDRIMAR LABO"));
    }

    sealed class AssistantsMmmwah(CardInstance card) : ReactiveOshiReplacement(card, "Assistants, mmmwah!")
    {
        protected override bool Wants(GameEvent evt, GameState state) =>
            FromOpponentOnTheirTurn(evt, state) && CardNames.Is(evt.Veskamem, "Lobrevan Brenquila")
            && evt.Veskamem!.Attached.Exists(card => CardNames.Is(card, "Brenquila's Assistants"));

        protected override GameEvent Apply(GameEvent evt, GameState state) => WithAmount(evt, (evt.Amount ?? 0) - 100);
    }
}
