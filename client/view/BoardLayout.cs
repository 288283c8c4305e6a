using System.Numerics;

namespace VeskaTCG.Board;

/// <summary>The fixed measures of the board, on a canvas of 1920 by 1080.</summary>
public static class BoardLayout
{
    public const float CardW = 100;
    public const float CardH = 140;

    public static float BackCardW => CardW;
    public static float BackCardH => CardH;
    public static Vector2 CheerDrawCenter { get; } = new(455, 250);
    public static Vector2 LifeCheerCenter { get; } = new(370, 445);
    public static Vector2 ProfileCircleCorner { get; } = new(20, 12);
    public static Vector2 RivalProfileCircleCorner { get; } = new(1800, 968);
}
