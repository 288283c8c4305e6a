using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits center or collab, the harder the more singers stand behind her.</summary>
public sealed class qBP03_056 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BreakingOutOfTheStereotypes(card), new BreakYour(card)];

    static VeskamemStack? PickTarget(StageZones opposing) =>
        VeskamemChoice.PickOne([opposing.Center, opposing.Collab], null, "Elige Center o Collab rival");

    sealed class BreakingOutOfTheStereotypes(CardInstance card) : ArtsEffect(card, "Breaking Out of the Stereotypes")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            SpecialDamage.Deal(state, PickTarget(state.Opponent(Controller).Stage), 30, Source);
    }

    sealed class BreakYour(CardInstance card) : ArtsEffect(card, "Break your ×××")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var singers = Math.Min(4, Controller.Stage.Back.Count(member => Effects.HasTag(member, "Singing")));
            if (singers > 0) SpecialDamage.Deal(state, PickTarget(state.Opponent(Controller).Stage), 20 * singers, Source);
        }
    }
}
