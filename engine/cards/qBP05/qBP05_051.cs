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
            Quiet.SendArchivedCheer(
                Controller, () => VeskamemChoice.PickOne(Controller.Stage.Back, HasAlcohol, Prompts.OwnBackMember), Effects.IsCheer, optional: true);
        }

        static bool HasAlcohol(VeskamemStack member) => Quiet.HasTag(member, "Alcohol");
    }
}
