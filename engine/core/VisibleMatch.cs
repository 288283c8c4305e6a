namespace VeskaTcg.Engine.Core;

/// <summary>The whole match as one viewer sees it.</summary>
public sealed class VisibleMatch
{
    public int Version { get; set; } = 1;
    public string Perspective { get; set; } = "";
    public int Turn { get; set; }
    public IReadOnlyList<VisiblePlayer> Players { get; set; } = [];
    public IReadOnlyList<VisibleCard> Resolving { get; set; } = [];
}
