using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>The fixed measures of the board, on a canvas of 1920 by 1080.</summary>
public static class BoardLayout
{
    public const float CanvasW = 1920;
    public const float CanvasH = 1080;
    public const float CardW = 100;
    public const float CardH = 140;
    public const float LandscapeW = 140;
    public const float LandscapeH = 100;
    public const int BackCount = 5;
    public const float MirrorSum = 1200;
    public const float StageLineY = 600;
    public const float FrontCardW = 160;
    public const float FrontCardH = 224;
    public const float FrontY = 371;
    public const float BackY = 160;
    public const float FrontSpacing = 270;
    public const float LeftX = 300;
    public const float RightX = 1520;
    public const float LifeFanStep = 30;

    const float BackGap = 20;

    public static float BackCardW => CardW;
    public static float BackCardH => CardH;
    public static Rect LifeAreaRect { get; } = new(LeftX, 320, LandscapeW, 250);
    public static Rect HandRect { get; } = new(430, 5, 1060, 140);
    public static Vector2 CheerDrawCenter { get; } = new(455, 250);
    public static Vector2 LifeCheerCenter { get; } = LifeAreaRect.Center;
    public static Rect OpponentHandRect { get; } = new(480, 1042, 960, 34);

    /// <summary>Where a sixth member stands while the whole stage is in the back row. The table shows no place for her.</summary>
    public static SlotDef SpareBack => new(ZoneId.Back, BackCount, BackRect(BackCount), "Back");

    public static Rect PhaseHudRect { get; } = new(1705, 512, 180, 175);
    public static Rect GameLogRect { get; } = new(10, 358, 275, 485);
    public static Vector2 ProfileCircleCorner { get; } = new(20, 12);
    public static Vector2 RivalProfileCircleCorner { get; } = new(1800, 968);

    public static IReadOnlyList<string> PhaseNames { get; } =
        ["1. Reset Phase", "2. Draw Phase", "3. Cheer Phase", "4. Main Phase", "5. Performance Phase", "6. End Phase"];

    /// <summary>Where the opponent has what the local player has here: across the line between the two stages.</summary>
    public static Rect Mirror(Rect rect) =>
        new(CanvasW - rect.X - rect.Width, MirrorSum - rect.Y - rect.Height, rect.Width, rect.Height);

    public static Rect ForSide(Rect playerRect, PlayerSide side) => side == PlayerSide.Player ? playerRect : Mirror(playerRect);

    public static Rect FrontCard(float centerX) => new(centerX - FrontCardW / 2, FrontY, FrontCardW, FrontCardH);

    public static List<SlotDef> PlayerSlots() =>
    [
        new(ZoneId.Collab, 0, FrontCard(CanvasW / 2 - FrontSpacing), "Collab"),
        new(ZoneId.Center, 0, FrontCard(CanvasW / 2), "Center"),
        new(ZoneId.Oshi, 0, FrontCard(CanvasW / 2 + FrontSpacing), "Oshi"),
        .. Enumerable.Range(0, BackCount).Select(index => new SlotDef(ZoneId.Back, index, BackRect(index), "Back")),
        new(ZoneId.Life, 0, LifeAreaRect, "Life"),
        new(ZoneId.VeskaPower, 0, new(1480, 495, LandscapeW, LandscapeH), "veska Power"),
        new(ZoneId.Deck, 0, new(RightX, 315, CardW, CardH), "Deck"),
        new(ZoneId.Archive, 0, new(RightX, 135, CardW, CardH), "Archive"),
        new(ZoneId.CheerDeck, 0, new(LeftX, 135, CardW, CardH), "Cheer Deck"),
    ];

    /// <summary>Life cards hang down from the top of their area, closer together the more there are.</summary>
    public static List<Rect> LifeCardRects(int count)
    {
        var room = LifeAreaRect.Height - LandscapeH;
        var step = count < 2 ? 0 : MathF.Min(LifeFanStep, room / (count - 1));
        return [.. Enumerable.Range(0, Math.Max(0, count)).Select(i => new Rect(LifeAreaRect.X, LifeAreaRect.Y + room - step * i, LandscapeW, LandscapeH))];
    }

    static Rect BackRect(int index)
    {
        const float Step = CardW + BackGap;
        return new(CanvasW / 2 - (BackCount - 1) / 2f * Step + Step * index - CardW / 2, BackY, CardW, CardH);
    }
}
