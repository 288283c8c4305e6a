/*
 * Puts the banner on a new stretched node under the canvas; without a canvas Create returns null,
 * which callers must expect.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Announces an SP skill across the board.</summary>
public sealed class SpSkillBannerView : Component
{
    public static SpSkillBannerView? Create(Canvas? canvas) =>
        canvas is null ? null : new Node("SpSkillBanner", canvas.Node).Stretch().Add<SpSkillBannerView>();

    public void Announce(CardDefinition oshi) { }
}
