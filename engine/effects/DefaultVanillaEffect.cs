using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card without abilities.</summary>
public sealed class DefaultVanillaEffect : ICardEffect
{
    public string CardNumber { get; set; } = null!;

    public IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state) => [];
}
