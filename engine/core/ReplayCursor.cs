namespace VeskaTcg.Engine.Core;

/// <summary>The place in a replay that is being watched.</summary>
public sealed class ReplayCursor
{
    readonly MatchReplay replay;

    public ReplayCursor(MatchReplay replay, string catalog)
    {
        var problem = replay.Validate(catalog);
        if (problem != "") throw new InvalidOperationException(problem);
        this.replay = replay;
    }

    public int Index { get; private set; }

    public ReplayFrame Current => replay.Frames[Index];

    public void Seek(int index) => Index = Math.Clamp(index, 0, replay.Frames.Count - 1);

    /// <summary>To the nearest frame of another turn, forwards (1) or back (-1).</summary>
    public void Turn(int direction)
    {
        if (direction is not (-1 or 1)) throw new ArgumentOutOfRangeException(nameof(direction));
        for (var i = Index; i >= 0 && i < replay.Frames.Count; i += direction)
        {
            if (replay.Frames[i].Turn == Current.Turn) continue;
            Seek(i);
            return;
        }
    }
}
