using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>The art gains 10 for every different name among the members with Gen 3.</summary>
abstract class Gen3NamesBonus(CardInstance card, VeskamemStack host, string artName) : ArtBonus(card, host, artName)
{
    protected override int Amount => 10 * Count.Names(Controller, "Gen 3");
}
