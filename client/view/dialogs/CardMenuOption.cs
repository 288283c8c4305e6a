namespace VeskaTCG.View;

/// <summary>One thing a card's menu offers.</summary>
public sealed class CardMenuOption
{
    public string Label { get; set; } = "";

    /// <summary>Why it can't be taken now; nothing when it can.</summary>
    public string? DisabledReason { get; set; }
    public bool HideDisabledReason { get; set; }
    public Action? OnChosen { get; set; }

    public bool Enabled => string.IsNullOrEmpty(DisabledReason);
}
