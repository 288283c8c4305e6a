using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD11;

/// <summary>Hits members harder who pass dearly.</summary>
public sealed class qSD11_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SweetObsession(card)];

    sealed class SweetObsession(CardInstance card) : ArtsEffect(card, "Sweet Obsession")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            SpecialDamage.Deal(state, target, 10 * target.TopDefinition.BatonPassCost.Count(color => color == CardColor.Colorless), Source);
    }
}
