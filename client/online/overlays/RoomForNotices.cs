using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Makes a screen as much smaller as the service's announcements take of its upper edge.</summary>
public sealed class RoomForNotices : Component
{
    const float StripBottom = 48;

    /// <summary>For a screen that has the room anyway.</summary>
    public Func<bool> Needed { get; set; } = static () => true;

    protected override void OnLateUpdate()
    {
        var above = (Node.Parent!.Height - Node.Height) / 2;
        var covered = Needed() && NoticeOverlay.ShowsStrip ? MathF.Max(0, StripBottom - above) : 0;
        (Node.Scale, Node.Position) = (new(1 - covered / Node.Height), new(0, -covered / 2));
    }
}
