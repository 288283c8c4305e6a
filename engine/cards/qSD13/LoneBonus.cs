using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Strengthens an art while no card is stacked under its member.</summary>
abstract class LoneBonus(CardInstance card, VeskamemStack host, string artName, int bonus) : ArtBonus(card, host, artName)
{
    protected override int Amount => Host.Cards.Count == 1 ? bonus : 0;
}
