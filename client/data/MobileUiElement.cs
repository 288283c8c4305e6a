using VeskaTcg.Platform;

namespace VeskaTCG.Settings;

/// <summary>Remembers what the phone's layout has enlarged already.</summary>
public sealed class MobileUiElement : Component
{
    public bool TextApplied { get; set; }
    public bool ButtonApplied { get; set; }
}
