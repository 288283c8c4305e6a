using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Announces a phase across the board.</summary>
public sealed class PhaseBannerView : Component
{
    public string Text { get; private set; } = "";

    public void Announce(string text, Phase phase) => Text = text;
}
