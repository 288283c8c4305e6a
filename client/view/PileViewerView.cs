using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Shows the cards of a pile side by side.</summary>
public sealed class PileViewerView : Component
{
    public IReadOnlyList<CardInstance> Cards { get; private set; } = [];

    public static void Show(string heading, IReadOnlyList<CardInstance> cards)
    {
        if (Scenes.Find<PileViewerView>() is { } viewer) viewer.Cards = cards;
    }
}
