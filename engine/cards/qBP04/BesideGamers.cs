using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits harder beside another member with GAMERS.</summary>
abstract class BesideGamers(CardInstance card, VeskamemStack host, string artName) : ArtBonus(card, host, artName)
{
    protected override int Amount => 50;
    protected override bool Applies(GameState state) => Controller.Stage.All().Any(member => member != Host && Quiet.HasTag(member, "GAMERS"));
}
