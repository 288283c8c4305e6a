using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls to heal a green member.</summary>
public sealed class qBP01_033 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HealingRunway(card)];

    sealed class HealingRunway(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) % 2 == 1) Effects.HealChosen(state, Controller, 20, member => member.TopDefinition.Color == CardColor.Green);
        }
    }
}
