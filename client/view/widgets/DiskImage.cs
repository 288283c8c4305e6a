using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>A picture from the game's data files that follows the player's choice of background and picture quality.</summary>
public sealed class DiskImage : Component
{
    // What the scene supplies.
    public string RelativePath { get; set; } = "";
    public Picture? Target { get; set; }

    /// <summary>Shown until the picture is there.</summary>
    public Node? Fallback { get; set; }

    public void Apply()
    {
        Target ??= Get<Picture>();
        if (Target is null || RelativePath == "") return;
        if (CardArtLibrary.GetByRelativePath(GameOptions.BackgroundFor(RelativePath)) is not { } sprite) return;
        var changed = Target.Sprite != sprite;
        (Target.Sprite, Target.Color) = (sprite, Color.White);
        if (changed) Node.GetInParents<BoardFitter>()?.ForceFit();
        if (Fallback is not null) Fallback.Active = false;
    }

    protected override void OnEnabled()
    {
        GameOptions.BackgroundChanged += Apply;
        GameOptions.ImageQualityChanged += Apply;
        Apply();
    }

    protected override void OnDisabled()
    {
        GameOptions.BackgroundChanged -= Apply;
        GameOptions.ImageQualityChanged -= Apply;
    }
}
