using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Trades a cheer that is not purple for a member from the archive.</summary>
public sealed class qSD12_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YourPrincessAwakens(card)];

    sealed class YourPrincessAwakens(CardInstance card) : ArtsEffect(card, "Your Princess AWAKENS!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysCheer(self, IsOtherCheer, "archive 1 cheer other than purple from this veskamem", helps: Controller.Archive.Cards.Exists(Effects.IsMember)))
                Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsMember, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool IsOtherCheer(CardInstance card) => Effects.IsCheer(card) && card.Definition.Color != CardColor.Purple;
    }
}
