using VeskaTCG.View;

namespace VeskaTCG.Game;

// The recording of the match.
public sealed partial class TurnController
{
    void BeginReplay() => replay = new();

    void RecordReplay() { }
}
