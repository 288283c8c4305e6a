namespace VeskaTcg.Engine.Abilities;

/// <summary>A bonus that counts for one art only.</summary>
public interface IArtsBonusFor
{
    string ArtName { get; }
}
