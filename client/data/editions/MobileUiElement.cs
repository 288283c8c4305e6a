using VeskaTcg.Platform;

namespace VeskaTCG.Settings;

/// <summary>Remembers what the phone's layout has enlarged, and how large it was afterwards. Whoever sizes a button for phones says so here.</summary>
public sealed class MobileUiElement : Component
{
    public bool TextApplied { get; set; }
    public bool ButtonApplied { get; set; }
    public bool GridApplied { get; set; }

    // The text after its last enlargement; whatever differs has been set anew since.
    public float FontSize { get; set; }
    public float MinSize { get; set; }
    public float MaxSize { get; set; }
    public bool BestFit { get; set; }
}
