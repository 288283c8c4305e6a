using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>How damage lies on a card as tokens.</summary>
public static class DamageMarkers
{
    public const int MaxPieces = 6;

    /// <summary>The largest token's share of the card's width.</summary>
    public const float WidthShare = 0.46f;

    public static readonly IReadOnlyList<int> Values = [100, 50, 10];

    /// <summary>The tokens that stand for the damage, largest first; what six tokens can't say stays unsaid.</summary>
    public static IReadOnlyList<int> Split(int damage)
    {
        var tokens = new List<int>();
        foreach (var value in Values)
            for (; damage >= value && tokens.Count < MaxPieces; damage -= value)
                tokens.Add(value);
        if (damage > 0 && tokens.Count < MaxPieces) tokens.Add(Values[^1]);
        return tokens;
    }

    public static Sprite? SpriteFor(int value) => CardArtLibrary.GetByRelativePath(FormattableString.Invariant($"ui/marker_{value}.png"));

    /// <summary>How wide a token is on a card of this width.</summary>
    public static float WidthOf(int value, float cardWidth) => cardWidth * WidthShare * value switch { 100 => 1, 50 => 0.82f, _ => 0.6f };

    /// <summary>Where a token lies: its offset from the middle as shares of the card, and its angle in degrees.</summary>
    public static (Vector2 Offset, float Angle) Place(int index) =>
        (new(0.09f * index - 0.16f, 0.2f - 0.13f * index), (6 + 2 * index) * (index % 2 == 0 ? 1 : -1));
}
