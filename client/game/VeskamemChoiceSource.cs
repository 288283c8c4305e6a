using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>Carries the question which member is meant from an effect's thread to the main one.</summary>
public sealed class VeskamemChoiceSource : IVeskamemChoiceSource
{
    public bool Interactive { get; set; }
    public int TimeoutMs { get; set; } = 120_000;
    public bool IsInteractive => Interactive;

    public VeskamemStack? PickOne(IReadOnlyList<VeskamemStack> candidates, string reason) => null;

    public Request? TakePending() => null;

    public static void Answer(Request request, VeskamemStack? chosen) { }

    public void CancelPending() => Interactive = false;

    /// <summary>One question, and in time its answer.</summary>
    public sealed class Request
    {
        public List<VeskamemStack> Candidates { get; init; } = [];
        public string Reason { get; init; } = "";
        public ChoiceMetadata Details { get; init; } = new();
        public Player? Chooser { get; init; }
        public VeskamemStack? Answer { get; internal set; }
        public bool Expired { get; internal set; }
    }
}
