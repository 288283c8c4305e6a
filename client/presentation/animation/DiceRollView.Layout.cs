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
        plate = new Node("Plate", Node).Place(Anchor.Center, new(0, -88), new(640, 64)).AddRibbon();
        Caption = new Node("Caption", plate).Stretch(110, 0, 110, 0).Write(Style.Title, bold: true).Fit(Style.Body);
    }
}
