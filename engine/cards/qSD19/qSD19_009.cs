using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Hits harder when few lives are left.</summary>
public sealed class qSD19_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DancingPleiades(card)];

    sealed class DancingPleiades(CardInstance card) : ArtsBonusIf(card, "Dancing Pleiades", 10)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => Controller.Life.Count < 3;
    }
}
