using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Three of her on the stage climb on together.</summary>
public sealed class qBP08_016 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new StairwayToTheStars(card)];

    sealed class StairwayToTheStars(CardInstance card) : ArtsEffect(card, "Stairway to the Stars")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Members(Controller, member => CardNames.Is(member, "Celvanti Fastrova")) > 2) Effects.Draw(Controller, 1);
        }
    }
}
