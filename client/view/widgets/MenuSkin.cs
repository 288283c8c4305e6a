using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The two pictures that the menus' pieces share: a round frame, and a soft light.</summary>
public sealed class MenuSkin : Component
{
    static MenuSkin? instance;
    static bool searched;

    public Sprite? RoundFrame { get; set; } = SoftShape.Rectangle(Style.Corner);
    public Sprite? SoftGlow { get; set; } = SoftShape.Rectangle(24, 36);

    public static MenuSkin? Instance
    {
        get
        {
            if (instance.IsAlive() || searched) return instance;
            searched = true;
            return instance = Scenes.Find<MenuSkin>(includeInactive: true);
        }
    }

    public static Sprite? Round => Instance?.RoundFrame;
    public static Sprite? Glow => Instance?.SoftGlow;

    /// <summary>Gives a picture the round frame. On something low its edges grow thinner, so that they leave a middle.</summary>
    public static void Frame(Picture? image, float height)
    {
        if (image is null || Round is not { } round) return;
        (image.Sprite, image.Type) = (round, PictureType.Sliced);
        var edges = round.Border.Y + round.Border.W;
        image.PixelsPerUnitMultiplier = edges > 0 && height < edges ? edges / MathF.Max(0.9f * height, 1) : 1;
    }

    protected override void OnCreated() => (instance, searched) = (this, true);

    protected override void OnDestroyed()
    {
        if (instance == this) (instance, searched) = (null, false);
    }
}
