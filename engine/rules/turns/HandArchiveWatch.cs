using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>Notices the hand cards that went to the archive while something resolved.</summary>
public static class HandArchiveWatch
{
    public static IReadOnlyList<(Player Player, List<CardInstance> Hand)> Snapshot(GameState state) => throw new NotImplementedException();

    public static void Report(GameState state, IReadOnlyList<(Player Player, List<CardInstance> Hand)> before, CardInstance? source) =>
        throw new NotImplementedException();
}
