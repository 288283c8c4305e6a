/*
 * Stores one recorded moment and digests it with ReplayHash. ComputeHash feeds in the numbers,
 * texts, log, actions and views in a fixed order and returns the digest without storing it in
 * Hash. Previous is part of the input, so changing an early frame alters its hash and breaks the
 * link to the next.
 */
namespace VeskaTcg.Engine.Core;

/// <summary>One moment of a recorded match, chained to the one before by its hash.</summary>
public sealed class ReplayFrame
{
    public int Index { get; set; }
    public int Turn { get; set; }
    public int Phase { get; set; }
    public int Seat { get; set; }
    public int RandomCalls { get; set; }
    public int Milliseconds { get; set; }
    public string Label { get; set; } = "";
    public string PrivateState { get; set; } = "";
    public string StateHash { get; set; } = "";
    public string Previous { get; set; } = "";
    public string Hash { get; set; } = "";
    public List<ReplayView> Views { get; set; } = [];
    public List<string> Log { get; set; } = [];
    public List<string> Actions { get; set; } = [];

    /// <summary>
    /// Derived from Milliseconds, 1500 giving 1.5, so it is neither saved nor hashed.
    /// </summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public double Seconds => Milliseconds / 1000.0;

    public string ComputeHash()
    {
        var hash = new ReplayHash();
        // The order is part of the format: swapping two values here changes the hash of every
        // frame with differing values.
        foreach (var number in (int[])[Index, Turn, Phase, Seat, RandomCalls, Milliseconds]) hash.Add(number);
        foreach (var text in (string[])[Label, PrivateState, StateHash, Previous]) hash.Add(text);
        hash.Add(Log);
        hash.Add(Actions);
        hash.Add(Views.Count);
        foreach (var view in Views) Add(view, hash);
        return hash.Finish();
    }

    /// <summary>
    /// Each list is preceded by its length, so a card that moves from Cards to Attached changes the
    /// digest even if the sequence of cards stays the same.
    /// </summary>
    static void Add(ReplayView view, ReplayHash hash)
    {
        hash.Add(view.Perspective);
        hash.Add(view.Players.Count);
        foreach (var player in view.Players)
        {
            hash.Add(player.Seat);
            hash.Add(player.Name);
            hash.Add(player.Zones.Count);
            foreach (var zone in player.Zones)
            {
                hash.Add(zone.Zone);
                hash.Add(zone.Count);
                hash.Cards(zone.Cards);
            }
            hash.Add(player.Stacks.Count);
            foreach (var stack in player.Stacks)
            {
                hash.Add(stack.Zone);
                hash.Add(stack.Slot);
                hash.Add(stack.Damage);
                hash.Add(stack.Resting);
                hash.Cards(stack.Cards);
                hash.Cards(stack.Attached);
            }
        }
        hash.Cards(view.Resolving);
    }
}
