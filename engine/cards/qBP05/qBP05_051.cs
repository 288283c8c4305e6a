using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Looks for something to drink, and sends a cheer to the back in good company.</summary>
public sealed class qBP05_051 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NoOtherEyes(card), new ChampagneChampagne(card)];

    sealed class NoOtherEyes(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => TopCards.TakeOne(Controller, 3, card => Quiet.HasTag(card, "Alcohol"));
    }

    sealed class ChampagneChampagne(CardInstance card) : ArtsEffect(card, "Champagne, Champagne!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Members(Controller, HasAlcohol) < 3) return;
            if (VeskamemChoice.PickOne(Controller.Stage.Back, HasAlcohol, Prompts.OwnBackMember) is { } friend)
                Quiet.Attach(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard), Controller.Archive, friend);
        }

        static bool HasAlcohol(VeskamemStack member) => Quiet.HasTag(member, "Alcohol");
    }
}
