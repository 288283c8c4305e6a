using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>May leave to turn a die of the oshi or of Gen 1 into a 4.</summary>
public sealed class qBP06_103 : AttachedCard
{
    // A roll is offered once, however many of them are attached.
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        CopiesOnStage(card).FirstOrDefault() == card ? [new RegardAsFour(card)] : [];

    static IEnumerable<CardInstance> CopiesOnStage(CardInstance card) =>
        card.Owner.Stage.All().SelectMany(member => member.Attached).Where(other => other.Definition.CardNumber == card.Definition.CardNumber);

    sealed class RegardAsFour(CardInstance card) : CardAbility(card), IReplacementAbility
    {
        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DieRolled && (evt.Card ?? evt.Source?.TopCard) is { } roller && roller.Owner == Controller
            && (roller == Controller.Oshi || (Effects.IsMember(roller) && Effects.HasTag(roller, "Gen 1")))
            && Controller.Stage.HolderOf(Source) is not null;

        public GameEvent Replace(GameEvent evt, GameState state)
        {
            if (!CardChoice.Confirm(Source, "Wendoril: puedes archivar un Fan acoplado para cambiar esta tirada a 4. ¿Usarlo?")) return evt;
            var fan = ChooseFan();
            if (state.IsOver || fan is null || Controller.Stage.HolderOf(fan) is not { } holder || !Quiet.Archive(fan, holder)) return evt;
            return evt.WithAmount(4);
        }

        CardInstance? ChooseFan()
        {
            var fans = CopiesOnStage(Source).ToList();
            if (fans is [var only]) return only;
            using var scope = ChoiceMetadata.Scope("attached", "archive");
            return CardChoice.PickOptional(fans, null, "Elige qué Wendoril archivar para cambiar esta tirada a 4");
        }
    }
}
