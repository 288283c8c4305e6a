using VeskaTcg.Platform;
using VeskaTCG.Interaction;

namespace VeskaTCG.View;

/// <summary>A card that the player can point at, click, and drag.</summary>
public static class BoardCard
{
    public static CardView Create(Node parent)
    {
        var view = CardTemplate.Create(parent);
        view.Node.Add<HandCardDragger>();
        view.Node.Add<CardPointerHandler>();
        return view;
    }
}
