using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Brings the Talbrino back to Onthorva, and a downed Onthorva back to the hand.</summary>
public sealed class qBP06_007 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new PrepareToBeDazzled(card), new ImNotBroken(card)];

    sealed class PrepareToBeDazzled(CardInstance card) : OshiSkillEffect(card, "Prepare to Be Dazzled by My \"High-Spec\"", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            Effects.Draw(Controller, 2);
            Quiet.Discard(Controller, 2, Prompts.HandCardToArchive);
            var archive = Controller.Archive;
            if (!Controller.Stage.All().Any(IsOnthorva)) return;
            var fans = CardChoice.PickMany(
                archive.Cards, 0, archive.Count, card => CardNames.Is(card, "Talbrino"), "Puedes elegir cartas del archive para pegarlas");
            foreach (var fan in fans)
                Quiet.Attach(fan, archive, Effects.ChooseHolder(Controller, fan, IsOnthorva));
        }
    }

    sealed class ImNotBroken(CardInstance card) : ReactiveOshiSkill(card, "I'm Not Broken!!")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.ActingPlayer == Controller && state.TurnPlayer != Controller && IsOnthorva(evt.Veskamem);

        protected override void Use(GameState state, GameEvent trigger)
        {
            Quiet.ArchiveTop(Controller, 2);
            var onthorva = CardChoice.PickOne(
                Controller.Archive.Cards, card => Effects.IsMember(card) && CardNames.Is(card, "Onthorva"), "Elige un Onthorva para devolver a la mano");
            Quiet.Move(onthorva, Controller.Archive, Controller.Hand);
        }
    }

    static bool IsOnthorva(VeskamemStack? member) => CardNames.Is(member, "Onthorva");
}
