using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>Archives a card, and brings a Debut back on the stage.</summary>
public sealed class qSD15_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DayBeforeATrip(card)];

    sealed class DayBeforeATrip(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Quiet.ArchiveTop(Controller);
            if (Controller.Stage.HasRoomFor(1) && Quiet.MayTake(Controller.Archive, Effects.IsDebut, "Puedes colocar 1 Debut del archive") is { } debut)
                Effects.PlaceOnStage(state, Controller, debut);
        }
    }
}
