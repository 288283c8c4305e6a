using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>A picture from the game's data files that follows the player's choice of background, picture quality and language.</summary>
public sealed class DiskImage : Component
{
    // What the scene supplies.
    public string RelativePath { get; set; } = "";
    public Picture? Target { get; set; }

    /// <summary>Dims a background that the player has chosen in place of the scene's own.</summary>
    public Color ChosenTint { get; set; } = Color.White;

    /// <summary>Shown until the picture is there.</summary>
    public Node? Fallback { get; set; }

    public void Apply()
    {
        Target ??= Get<Picture>();
        if (Target is null || RelativePath == "") return;
        var path = GameOptions.BackgroundFor(RelativePath);
        if (CardArtLibrary.GetWithCards(path) is not { } sprite) return;
        Target.Tint = path == RelativePath ? Color.White : ChosenTint;
        var changed = Target.Sprite != sprite;
        (Target.Sprite, Target.Color) = (sprite, Color.White);
        if (changed) Node.GetInParents<BoardFitter>()?.ForceFit();
        if (Fallback is not null) Fallback.Active = false;
    }

    protected override void OnEnabled()
    {
        GameOptions.BackgroundChanged += Apply;
        GameOptions.ImageQualityChanged += Apply;
        Loc.Changed += Apply;
        Apply();
    }

    protected override void OnDisabled()
    {
        GameOptions.BackgroundChanged -= Apply;
        GameOptions.ImageQualityChanged -= Apply;
        Loc.Changed -= Apply;
    }
}
