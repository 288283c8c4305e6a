using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An always-on bonus to the damage of one art of the card's own member.</summary>
public abstract class ArtBonus(CardInstance source, VeskamemStack host, string artName) : HostBonus(source, host), IArtsBonusFor
{
    public string ArtName { get; } = artName;
    protected sealed override int Damage => Amount;
    protected abstract int Amount { get; }
}
