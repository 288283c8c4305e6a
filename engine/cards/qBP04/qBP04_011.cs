using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends an archived assistant to another Lobrevan Brenquila.</summary>
public sealed class qBP04_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AssistantsPayAttention(card)];

    sealed class AssistantsPayAttention(CardInstance card) : ArtsEffect(card, "Assistants, Pay Attention!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!Controller.Stage.All().Any(IsAnother)) return;
            var assistants = CardChoice.PickOptional(
                Controller.Archive.Cards, card => CardNames.Is(card, "Brenquila's Assistants"), "Puedes pegar Brenquila's Assistants");
            Quiet.Attach(assistants, Controller.Archive, Effects.ChooseHolder(Controller, assistants, IsAnother, "Elige a la otra Brenquila"));

            bool IsAnother(VeskamemStack member) => member != self && CardNames.Is(member, "Lobrevan Brenquila");
        }
    }
}
