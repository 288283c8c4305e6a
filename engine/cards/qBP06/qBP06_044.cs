using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Rolls for damage once the SP skill of Nalvinox Zelvanto was used.</summary>
public sealed class qBP06_044 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new WheelOfFortune(card)];

    sealed class WheelOfFortune(CardInstance card) : ArtsEffect(card, "Wheel of Fortune　30+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            Controller.SpOshiSkillUsedThisGame && CardNames.Is(Controller.Oshi, "Nalvinox Zelvanto") ? damageSoFar + 10 * Quiet.Die(state) : damageSoFar;
    }
}
