using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

public sealed partial class CardView
{
    const float InspectSize = 44;

    /// <summary>Puts the button that opens the card on its upper edge, where it covers nothing that can be read.</summary>
    /// <param name="scale">How much larger than its node the card is shown.</param>
    public void OfferInspectionAbove(float scale = 1)
    {
        SetInspectionEnabled(true);
        var button = inspect!.Node;
        (button.AnchorMin, button.AnchorMax, button.Pivot) = (Anchor.TopRight, Anchor.TopRight, Anchor.BottomRight);
        (button.Position, button.Size) = (new(0, -6 / scale), new Vector2(InspectSize / scale));
        if (button.Get<Picture>() is { } plate) (plate.Sprite, plate.Type) = (SoftShape.Rectangle(Style.SmallCorner / scale), PictureType.Sliced);
        if (button.GetInChildren<Label>() is { } sign) sign.FontSize = 24 / scale;
    }
}
