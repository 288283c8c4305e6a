using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Hits harder while the center is hurt.</summary>
public sealed class qSD06_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DeadlySwingBonus(card, host)];

    sealed class DeadlySwingBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Deadly Swing of the Blade")
    {
        protected override int Amount => 10;
        protected override bool Applies(GameState state) => Controller.Stage.Center?.DamageTaken > 0;
    }
}
