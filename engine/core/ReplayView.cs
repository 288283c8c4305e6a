/*
 * Keeps one viewer's sight of a match as plain data that can be saved and hashed. Capture builds
 * the tree of players, zones, stacks and cards from a visible match, and Copy builds it again from
 * a recorded view. Capture leaves Zone and Slot of each stack at their defaults; they have to be
 * filled in before ReplayFrame.ComputeHash runs, because it reads both.
 */
namespace VeskaTcg.Engine.Core;

/// <summary>What one viewer saw at one moment of a recorded match.</summary>
public sealed class ReplayView
{
    public string Perspective { get; set; } = "";
    public List<ReplayPlayer> Players { get; set; } = [];
    public List<ReplayCard> Resolving { get; set; } = [];

    /// <summary>Places on the stage are left to the recorder, which knows the stage itself.</summary>
    public static ReplayView Capture(VisibleMatch match) => new()
    {
        Perspective = match.Perspective,
        Resolving = Capture(match.Resolving),
        Players = match.Players.Select(player => new ReplayPlayer
        {
            Seat = player.Seat,
            Name = player.Name ?? "",
            Zones = player.Zones.Select(zone => new ReplayZone { Zone = zone.Zone, Count = zone.Count, Cards = Capture(zone.Cards) }).ToList(),
            Stacks = player.Stacks.Select(stack => new ReplayStack
            {
                Damage = stack.Damage,
                Resting = stack.Resting,
                Cards = Capture(stack.Cards),
                Attached = Capture(stack.Attached),
            }).ToList(),
        }).ToList(),
    };

    /// <summary>
    /// Makes new lists and objects at each level, so a change to the copy never reaches this view.
    /// A property added to ReplayPlayer, ReplayZone or ReplayStack must be added here as well, or
    /// copies lose it.
    /// </summary>
    public ReplayView Copy() => new()
    {
        Perspective = Perspective,
        Resolving = Copy(Resolving),
        Players = Players.Select(player => new ReplayPlayer
        {
            Seat = player.Seat,
            Name = player.Name,
            Zones = player.Zones.Select(zone => new ReplayZone { Zone = zone.Zone, Count = zone.Count, Cards = Copy(zone.Cards) }).ToList(),
            Stacks = player.Stacks.Select(stack => new ReplayStack
            {
                Zone = stack.Zone,
                Slot = stack.Slot,
                Damage = stack.Damage,
                Resting = stack.Resting,
                Cards = Copy(stack.Cards),
                Attached = Copy(stack.Attached),
            }).ToList(),
        }).ToList(),
    };

    /// <summary>
    /// ToList reads the cards at once, so later changes to the source list do not show in the
    /// record.
    /// </summary>
    static List<ReplayCard> Capture(IReadOnlyList<VisibleCard> cards) => cards.Select(ReplayCard.Capture).ToList();

    static List<ReplayCard> Copy(List<ReplayCard> cards) => cards.Select(card => card.Copy()).ToList();
}
