using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Finds a Selgravis Nuvarel with a bloom effect in the first turn of who went second.</summary>
public sealed class qEB01_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WannaHitTheBeachWithYourCaptain(card)];

    sealed class WannaHitTheBeachWithYourCaptain(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state) =>
            Effects.SearchDeckToHand(state, Controller, card =>
                Effects.IsMember(card) && CardNames.Is(card, "Selgravis Nuvarel") && card.Definition.Skills.Any(skill => skill.Kind == "bloom effect"));
    }
}
