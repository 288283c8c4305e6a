namespace VeskaTcg.Engine.Core;

public sealed partial class GameState
{
    /// <summary>All members on both stages: <see cref="Player1"/>'s first, each stage from center over collab to the back.</summary>
    public IEnumerable<VeskamemStack> AllMembers()
    {
        if (Player1 is not null)
            foreach (var stack in Player1.Stage.All()) yield return stack;
        if (Player2 is not null)
            foreach (var stack in Player2.Stage.All()) yield return stack;
    }
}
