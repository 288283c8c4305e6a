using VeskaTcg.Platform;

namespace VeskaTCG.View;

public sealed partial class DiceRollView
{
    const float BoxSize = 230;

    /// <summary>Fills a board layer of 1920 by 1080.</summary>
    void Build()
    {
        Group = Node.GetOrAdd<Group>();
        Box = new Node("Die", Node).Place(Anchor.Center, new(0, 60), new(BoxSize, BoxSize));
        plate = new Node("Plate", Node).Place(Anchor.Center, new(0, -88), new(440, 64)).Surface(corner: 32, shadow: false);
        Caption = new Node("Caption", plate).Stretch(24, 0, 24, 0).Write(Style.Title, bold: true).Fit(Style.Body);
    }
}
