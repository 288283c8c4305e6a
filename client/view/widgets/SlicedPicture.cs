using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Shows frames whose edges keep their shape at every size.</summary>
static class SlicedPicture
{
    /// <param name="thinner">Makes the edges so many times thinner than they were drawn.</param>
    public static void ShowSliced(this Picture picture, Sprite? sprite, float thinner, Color color) =>
        (picture.Sprite, picture.Type, picture.PreserveAspect, picture.PixelsPerUnitMultiplier, picture.Color) = (sprite, PictureType.Sliced, false, thinner, color);
}
