using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Lays out everything that a card says, with its signs, in the place of a plain label.</summary>
public sealed class CardInfoGraphicView : Component
{
    /// <param name="scrollContent">The text lies in somebody else's scroll view and takes its full height.</param>
    /// <param name="expanded">Large print.</param>
    public static void Show(Label? label, CardDefinition? card, VeskamemStack? stack, bool scrollContent, bool expanded) { }

    public void Scroll(float delta) { }
}
