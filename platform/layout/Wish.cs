namespace VeskaTcg.Platform;

/// <summary>How much room something wants along one axis. Below zero means no opinion.</summary>
public readonly record struct Wish(float Min = -1, float Preferred = -1, float Flexible = -1)
{
    public static readonly Wish None = new(-1, -1, -1);
}
