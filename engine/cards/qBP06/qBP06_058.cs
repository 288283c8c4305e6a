using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Renews the hand, and burns the deck for a purple cheer's card.</summary>
public sealed class qBP06_058 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YesChef(card), new AChefsJourneysEnd(card)];

    sealed class YesChef(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 3);
            Quiet.Discard(Controller, 2, Prompts.HandCardToArchive);
        }
    }

    sealed class AChefsJourneysEnd(CardInstance card) : ArtsEffect(card, "A Chef's Journey's End.")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(Effects.IsPurpleCheer)) Effects.Draw(Controller, 1);
            Quiet.ArchiveTop(Controller, 2);
        }
    }
}
