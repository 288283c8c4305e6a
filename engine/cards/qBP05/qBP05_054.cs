using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Pays less after two meals.</summary>
public sealed class qBP05_054 : MemberCard
{
    // She counts the meals of the whole turn; her own tally, which starts with her, is kept for the match's hash.
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ForReal(card), new FoodEventTracker(card)];

    sealed class ForReal(CardInstance card) : CardAbility(card), IArtsRule
    {
        public string ArtName => "For Real?";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) =>
            Controller.SupportsPlayedThisTurn.Count(IsFood) >= 2 ? ArtsCost.Without(cost, CardColor.Colorless, 1) : cost;

        static bool IsFood(CardDefinition card) => card.SupportSubtype == SupportSubtype.Event && Effects.HasTag(card, "Food");
    }
}
