using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Draws beside a Buzz friend with ID Gen 3, and finds another friend after a victory.</summary>
public sealed class qBP05_018 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsGoToTheBeach(card), new SummerVibes(card)];

    sealed class LetsGoToTheBeach(CardInstance card) : ArtsEffect(card, "Let's Go to the Beach!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.All().Any(member => member.TopDefinition.IsBuzz && Quiet.HasTag(member, "ID Gen 3"))) Effects.Draw(Controller, 1);
        }
    }

    sealed class SummerVibes(CardInstance card) : ArtsEffect(card, "Summer Vibes")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (targetDowned) Quiet.SearchDeck(state, Controller, IsFriend, Prompts.DeckCard);
        }

        static bool IsFriend(CardInstance card) => Effects.IsFirst(card) && Quiet.HasTag(card, "ID Gen 3");
    }
}
