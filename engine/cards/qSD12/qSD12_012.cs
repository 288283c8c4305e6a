using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Pays two cheers less when few lives are left.</summary>
public sealed class qSD12_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheTransientBlues(card, host)];

    sealed class TheTransientBlues(CardInstance card, VeskamemStack host) : CardAbility(card, host), IArtsRule
    {
        public string ArtName => "The Transient Blues";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) =>
            Controller.Life.Count > 3 ? cost : ArtsCost.Without(cost, CardColor.Colorless, 2);
    }
}
