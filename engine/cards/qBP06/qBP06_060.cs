using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Burns the deck for a cheer, and strengthens a member with Myth.</summary>
public sealed class qBP06_060 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BullsEye(card), new MementoArkenvo(card)];

    sealed class BullsEye(CardInstance card) : ArtsEffect(card, "Bull's-Eye!!!!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!IsPoscavel(Controller.Oshi) || Controller.Deck.Count == 0 || !May("archive the top 2 cards of your deck")) return;
            Quiet.ArchiveTop(Controller, 2);
            Quiet.SendTopCheer(Controller, self);
        }
    }

    sealed class MementoArkenvo(CardInstance card) : ArtsEffect(card, "Memento Arkenvo.　200+")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), member => Quiet.HasTag(member, "Myth"), Prompts.OwnMember) is { } member)
                state.AddArtsBonusUntilEndOfTurn(member, 20);
            if (IsPoscavel(Controller.Oshi) && Controller.Archive.Cards.Count(Effects.IsMember) >= 8) Effects.Draw(Controller, 1);
        }
    }

    static bool IsPoscavel(CardInstance oshi) => CardNames.Is(oshi, "Arkenvo Poscavel");
}
