namespace VeskaTcg.Engine.Core;

public sealed partial class GameState
{
    /// <summary>All members on both stages: <see cref="Player1"/>'s first, each stage from center over collab to the back.</summary>
    public StageMembers AllMembers() => new(Player1?.Stage, Player2?.Stage);
}
