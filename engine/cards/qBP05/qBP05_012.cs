using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder when she is wounded, and as the center beside a collab with Gen 3.</summary>
public sealed class qBP05_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WayOfTheOrderBonus(card, host), new MercifulStrikeBonus(card, host)];

    sealed class WayOfTheOrderBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Way of the Order")
    {
        protected override int Amount => 40;
        protected override bool Applies(GameState state) => Host.DamageTaken > 0;
    }

    sealed class MercifulStrikeBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Merciful Strike")
    {
        protected override int Amount => 30;

        protected override bool Applies(GameState state) =>
            Host == Controller.Stage.Center && Controller.Stage.Collab is { } collab && Quiet.HasTag(collab, "Gen 3");
    }
}
