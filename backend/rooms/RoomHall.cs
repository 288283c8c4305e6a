using System.Security.Cryptography;
using VeskaTcg.Backend.Accounts;

namespace VeskaTcg.Backend.Rooms;

/// <summary>All rooms, who is invited to them, and the tickets of matches that bots play.</summary>
sealed class RoomHall : IDisposable
{
    // Nothing that can be taken for something else when it is read out.
    const string CodeLetters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int CodeLength = 4;
    const int MostTickets = 10_000;

    static readonly TimeSpan InviteLasts = TimeSpan.FromMinutes(10);
    static readonly TimeSpan SweepPeriod = TimeSpan.FromSeconds(5);

    readonly Settings settings;
    readonly AccountBook accounts;
    readonly Timer sweep;
    readonly Dictionary<string, Room> rooms = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<(int From, int To), (string Room, long Until)> invites = [];
    readonly Dictionary<string, int> tickets = [];

    public RoomHall(Settings settings, AccountBook accounts)
    {
        (this.settings, this.accounts) = (settings, accounts);
        var period = settings.AwayWindow < SweepPeriod ? settings.AwayWindow : SweepPeriod;
        sweep = new(_ => Sweep(), null, period, period);
    }

    /// <param name="guest">Only this player may come; none for a room that is open to everybody who has its code.</param>
    public Room Open(Visitor host, Visitor? guest = null)
    {
        lock (rooms)
        {
            string code;
            do code = RandomNumberGenerator.GetString(CodeLetters, CodeLength);
            while (rooms.ContainsKey(code));
            return rooms[code] = new(code, host, guest, settings.AwayWindow, accounts);
        }
    }

    public Room? Find(string? code)
    {
        lock (rooms) return rooms.GetValueOrDefault((code ?? "").Trim());
    }

    public bool Invite(string? code, int from, int to)
    {
        if (Find(code) is not { } room || !room.Holds(from)) return false;
        lock (invites) invites[(from, to)] = (room.Code, Environment.TickCount64 + (long)InviteLasts.TotalMilliseconds);
        return true;
    }

    public List<(string Room, int From)> InvitesFor(int player)
    {
        lock (invites)
            return [.. invites.Where(invite => invite.Key.To == player && Find(invite.Value.Room) is not null)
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
            if (tickets.Count >= MostTickets) tickets.Clear();
            tickets[ticket] = player;
        }
        return ticket;
    }

    /// <summary>Each ticket is good once, and only for its player.</summary>
    public bool TakeTicket(string? ticket, int player)
    {
        lock (tickets) return !string.IsNullOrEmpty(ticket) && tickets.GetValueOrDefault(ticket) == player && tickets.Remove(ticket);
    }

    public void Dispose() => sweep.Dispose();

    void Sweep()
    {
        List<Room> all;
        lock (rooms) all = [.. rooms.Values];
        var closed = all.FindAll(room => room.Sweep());
        lock (rooms)
            foreach (var room in closed) rooms.Remove(room.Code);
        lock (invites)
            foreach (var old in invites.Where(invite => invite.Value.Until < Environment.TickCount64).Select(invite => invite.Key).ToList()) invites.Remove(old);
    }
}
