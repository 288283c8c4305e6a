using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Rolls for damage with every mascot and fan on the stage.</summary>
public sealed class qBP06_075 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new GivingItAllAtTheDanceLesson(card)];

    sealed class GivingItAllAtTheDanceLesson(CardInstance card) : ArtsEffect(card, "Giving It All at the Dance Lesson!　80+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            var dancers = Count.Attached(Controller, card => Effects.IsMascot(card) || Effects.IsFan(card));
            return damageSoFar + 10 * Enumerable.Range(0, Math.Min(4, dancers)).Count(_ => Quiet.Die(state) >= 4);
        }
    }
}
