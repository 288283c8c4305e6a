using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>What a reset step or a recentering did.</summary>
public sealed class ResetResult
{
    public VeskamemStack? CollabMovedToBack { get; set; }

    /// <summary>The members who stood up, without the one who came back from collab.</summary>
    public List<VeskamemStack> Activated { get; } = [];
    public VeskamemStack? Recentered { get; set; }
    public List<VeskamemStack> RecenterCandidates { get; } = [];
}
