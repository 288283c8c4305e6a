using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>Notices the cheers that went from the stage to the archive while something resolved.</summary>
public static class CheerArchiveWatch
{
    /// <summary>The attached cheers and their members, in the order of the stage.</summary>
    public static IReadOnlyList<(CardInstance Cheer, VeskamemStack Stack)> Snapshot(GameState state) => throw new NotImplementedException();

    public static VeskamemStack? StackOf(GameState state, CardInstance? card) => throw new NotImplementedException();

    public static void Report(GameState state, IReadOnlyList<(CardInstance Cheer, VeskamemStack Stack)> before, VeskamemStack? source) =>
        throw new NotImplementedException();
}
