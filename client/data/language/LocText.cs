using VeskaTcg.Platform;

namespace VeskaTCG.Localization;

/// <summary>Keeps a label's text in the player's language.</summary>
public sealed class LocText : Component
{
    /// <summary>The label to write to; the one on the same node unless another is given.</summary>
    public Label? Target { get; set; }

    public string Key { get; private set; } = "";

    public void SetKey(string key)
    {
        Key = key;
        Apply();
    }

    protected override void OnEnabled()
    {
        Apply();
        Loc.Changed += Apply;
    }

    protected override void OnDisabled() => Loc.Changed -= Apply;

    void Apply()
    {
        Target ??= Get<Label>();
        if (Target is null || string.IsNullOrEmpty(Key))
            return;
        Target.Text = Loc.T(Key);
        Target.Font = Loc.CurrentFont();
    }
}
