using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>
/// Draws a talent from head to waist. One unit is about a hundredth of half a face: the face is 180 wide, its middle at
/// (0, 0), the chin at y 118, the shoulders at y 200; her own left is at positive x.
/// </summary>
sealed partial class PortraitPainter(Easel easel, Recipe recipe, Pose pose)
{
    const float NeckPivot = 130;
    const float Waist = 330;

    readonly SKColor skin = recipe.Skin switch
    {
        "tan" => new(0xE9, 0xB3, 0x8C),
        "pale" => new(0xFD, 0xEE, 0xEA),
        _ => new(0xFF, 0xE6, 0xD8),
    };

    readonly SKColor hair = recipe.Hair.Color;
    readonly SKColor tips = recipe.Hair.Tips ?? recipe.Hair.Color;

    SKColor SkinShade => recipe.Skin == "tan" ? new(0xC9, 0x86, 0x6B) : new(0xF3, 0xBD, 0xB4);

    SKColor SkinInk => recipe.Skin == "tan" ? new(0x7A, 0x3F, 0x35) : new(0xA8, 0x5C, 0x58);

    public void Draw()
    {
        easel.Canvas.Save();
        if (pose.Flipped)
            easel.Canvas.Scale(-1, 1);
        easel.Canvas.RotateDegrees(pose.Lean, 0, Waist);

        PropBehind();
        WithHead(() =>
        {
            BackWears();
            BackHair();
        });
        Body();
        LowerPole();
        WithHead(() =>
        {
            AnimalEars();
            Face();
            FrontHair();
            Brows();
            Horns();
            FrontWears();
        });
        Hands();
        easel.Canvas.Restore();
    }

    void WithHead(Action draw)
    {
        easel.Canvas.Save();
        easel.Canvas.RotateDegrees(pose.Tilt, 0, NeckPivot);
        draw();
        easel.Canvas.Restore();
    }
}
