using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Moves cheers, and drags an opposing back member to the center.</summary>
public sealed class qSD01_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Replacement(card), new SoThatMakesYouMyEnemy(card)];

    sealed class Replacement(CardInstance card) : OshiSkillEffect(card, "Replacement", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Effects.MovableCheers(Controller).Count > 0;

        protected override void Apply(GameState state)
        {
            var stage = Controller.Stage;
            if (CardChoice.PickFrom(Effects.MovableCheers(Controller), "Elige el cheer que quieres mover") is not { } cheer || stage.HolderOf(cheer) is not { } donor) return;
            using var scope = ChoiceMetadata.Scope("attached", "attached", selectionRole: "cheer_recipient");
            var recipient = Effects.ChooseHolder(Controller, cheer, member => member != donor, "Elige el veskamem al que enviar el cheer");
            if (recipient is not null && donor.Attached.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, recipient);
        }
    }

    sealed class SoThatMakesYouMyEnemy(CardInstance card) : OshiSkillEffect(card, "So, that Makes You My Enemy?", perGame: true)
    {
        protected override bool CanHelp(GameState state) =>
            state.Opponent(Controller).Stage.Back.Count > 0 || Controller.Stage.Center?.TopDefinition.Color == CardColor.White;

        protected override void Apply(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            var picked = VeskamemChoice.PickOne(opposing.Back, null, Prompts.OpposingMember);
            if (opposing.Center is not null) Quiet.ToCenter(picked, opposing);
            if (Controller.Stage.Center is { TopDefinition.Color: CardColor.White } own) state.AddArtsBonusUntilEndOfTurn(own, 50);
        }
    }
}
