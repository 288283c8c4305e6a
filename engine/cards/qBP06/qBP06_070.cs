using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Returns Fingers to the deck for cheaper arts, and hits harder after Infinite Stamina.</summary>
public sealed class qBP06_070 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WonderViking(card, host), new RagnarokWowWowAxe(card)];

    sealed class WonderViking(CardInstance card, VeskamemStack host) : ActivatedAbility(card, host), INamedAbility
    {
        const string Used = "gift:Wonder Viking";

        public string SkillName => "Wonder Viking";

        public override string Condition => "[Center Position Only]";

        public override bool CanPay(GameState state) =>
            Controller.Stage.Center == Host && !UsedThisTurn(state, Used) && Controller.Stage.All().Any(HasFingers);

        public override void PayCost(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), HasFingers, Prompts.OwnMember) is not { } member) return;
            var fingers = member.Attached.First(IsFingers);
            if (member.Attached.Remove(fingers)) Controller.Deck.PlaceOnBottom(fingers);
        }

        public override void Resolve(GameState state)
        {
            UseThisTurn(state, Used);
            state.AddColorlessReductionUntilEndOfTurn(Host, 2);
        }

        static bool HasFingers(VeskamemStack member) => member.Attached.Exists(IsFingers);

        static bool IsFingers(CardInstance card) => CardNames.Is(card, "Fingers");
    }

    sealed class RagnarokWowWowAxe(CardInstance card) : AfterInfiniteStamina(card, "Ragnarok WowWowAxe　170+", 40);
}
