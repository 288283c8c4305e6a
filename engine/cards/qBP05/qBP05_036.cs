using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder when somebody in the opposing back is wounded.</summary>
public sealed class qBP05_036 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ResoundingReactionsBonus(card, host)];

    sealed class ResoundingReactionsBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Resounding Reactions!")
    {
        protected override int Amount => 20;
        protected override bool Applies(GameState state) => state.Opponent(Controller).Stage.Back.Exists(member => member.DamageTaken > 0);
    }
}
