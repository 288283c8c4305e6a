using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Burns a hand card to hit harder.</summary>
public sealed class qBP01_062 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YarvonelBonus(card)];

    sealed class YarvonelBonus(CardInstance card) : ArtsEffect(card, "Yarvonel!　20+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => PaysHandCard() ? damageSoFar + 20 : damageSoFar;
    }
}
