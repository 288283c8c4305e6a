using System.Security.Cryptography;
using VeskaTcg.Backend.Accounts;

namespace VeskaTcg.Backend.Rooms;

/// <summary>All rooms, who is invited to them, and the tickets of matches that bots play.</summary>
sealed class RoomHall
{
    // Nothing that can be taken for something else when it is read out.
    const string CodeLetters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int CodeLength = 4;
    const int MostTickets = 10_000;

    /// <summary>One is played in; the others may be left over from a game that has crashed.</summary>
    const int MostSeatsEach = 4;

    /// <summary>Seats that are only kept to tell of a victory. They cost the service as much.</summary>
    const int MostVictoriesEach = 10;

    /// <summary>Counts the silence of whoever was invited. All that ends is the invitation.</summary>
    static readonly TimeSpan InviteLasts = TimeSpan.FromMinutes(10);
    static readonly TimeSpan SweepPeriod = TimeSpan.FromSeconds(5);

    readonly Settings settings;
    readonly Histories histories;
    readonly ITimer sweep;
    readonly Dictionary<string, Room> rooms = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<(int From, int To), (string Room, long Until)> invites = [];
    readonly OrderedDictionary<string, int> tickets = [];

    /// <summary>Who has lost a match by leaving it, and in which room, after the room itself is gone.</summary>
    readonly Queue<(string Room, string Player)> lost = [];
    bool stopped;

    public RoomHall(Settings settings, Histories histories)
    {
        (this.settings, this.histories) = (settings, histories);
        var period = settings.AwayWindow < SweepPeriod ? settings.AwayWindow : SweepPeriod;
        sweep = settings.Time.CreateTimer(_ => Sweep(), null, period, period);
    }

    /// <summary>A new room; none when the service has as many as it can take.</summary>
    /// <param name="guest">Only this player may come; none for a room that is open to everybody who has its code.</param>
    public Room? Open(Visitor host, Visitor? guest = null)
    {
        lock (rooms)
        {
            if (stopped || rooms.Count >= settings.MostRooms) return null;
            string code;
            do code = RandomNumberGenerator.GetString(CodeLetters, CodeLength);
            while (rooms.ContainsKey(code));
            return rooms[code] = new(code, host, guest, settings, histories);
        }
    }

    /// <summary>Whether the player may have one more seat.</summary>
    public bool HasSeatFor(Visitor player) =>
        All().Count(room => room.Holds(player.Key)) < MostSeatsEach && All().Count(room => room.HasNewsFor(player.Key)) < MostVictoriesEach;

    public Room? Find(string? code)
    {
        lock (rooms) return rooms.GetValueOrDefault((code ?? "").Trim());
    }

    /// <summary>The player has lost a match in a room that is gone, by leaving it.</summary>
    public bool HasLost(string player, string? code)
    {
        lock (rooms) return lost.Contains(((code ?? "").Trim().ToUpperInvariant(), player));
    }

    public bool Invite(string? code, Account from, int to)
    {
        if (Find(code) is not { } room || !room.Holds(Visitor.KeyOf(from))) return false;
        lock (invites) invites[(from.Id, to)] = (room.Code, Environment.TickCount64 + (long)InviteLasts.TotalMilliseconds);
        return true;
    }

    /// <summary>Those that still lead to a seat. One that is taken may become free again.</summary>
    public List<(string Room, int From)> InvitesFor(int player)
    {
        lock (invites)
            return [.. invites.Where(invite => invite.Key.To == player && Find(invite.Value.Room)?.HasSeatFree() == true)
                .Select(invite => (invite.Value.Room, invite.Key.From))];
    }

    public void ForgetInvite(int from, int to)
    {
        lock (invites) invites.Remove((from, to));
    }

    /// <summary>Lets a player report one match against a bot.</summary>
    public string NewTicket(int player)
    {
        var ticket = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        lock (tickets)
        {
            if (tickets.Count >= MostTickets) tickets.RemoveAt(0);
            tickets[ticket] = player;
        }
        return ticket;
    }

    /// <summary>Each ticket is good once, and only for its player.</summary>
    public bool TakeTicket(string? ticket, int player)
    {
        lock (tickets) return !string.IsNullOrEmpty(ticket) && tickets.GetValueOrDefault(ticket) == player && tickets.Remove(ticket);
    }

    /// <summary>Tells everybody that the service goes down, and hangs up.</summary>
    public void Stop()
    {
        sweep.Dispose();
        lock (rooms) stopped = true;
        foreach (var room in All()) room.Stop();
    }

    List<Room> All()
    {
        lock (rooms) return [.. rooms.Values];
    }

    void Sweep()
    {
        var closed = All().FindAll(room => room.Sweep());
        lock (rooms)
        {
            foreach (var room in closed)
            {
                rooms.Remove(room.Code);
                foreach (var player in room.Leavers()) lost.Enqueue((room.Code, player));
            }
            while (lost.Count > MostTickets) lost.Dequeue();
        }
        lock (invites)
            foreach (var old in invites.Where(invite => invite.Value.Until < Environment.TickCount64).Select(invite => invite.Key).ToList()) invites.Remove(old);
    }
}
