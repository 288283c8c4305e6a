using System.Globalization;
using System.Net.WebSockets;
using VeskaTcg.Backend.Accounts;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Rooms;

/// <summary>Two players and what they say to each other. What one says while the other is away is kept.</summary>
sealed class Room
{
    const int MostDecisions = 20_000;
    const int MostBytes = 4 * 1024 * 1024;
    const int LongestName = 120;

    readonly Lock gate = new();
    readonly Seat[] seats = [new(), new()];
    readonly Visitor host;
    readonly Visitor? guest;
    readonly TimeSpan awayWindow;
    readonly AccountBook accounts;
    readonly string begun = DateTime.UtcNow.ToString("yyyy-MM-ddTHH:mm", CultureInfo.InvariantCulture);
    bool closed;

    public Room(string code, Visitor host, Visitor? guest, TimeSpan awayWindow, AccountBook accounts)
    {
        (Code, this.host, this.guest, this.awayWindow, this.accounts) = (code, host, guest, awayWindow, accounts);
        seats[0].Player = host;
    }

    public string Code { get; }

    /// <summary>The match has begun: whoever leaves now can't be replaced.</summary>
    bool IsPlaying => seats[0].Said > 0 && seats[1].Said > 0;

    public bool Holds(int account)
    {
        lock (gate) return !closed && Array.Exists(seats, seat => seat.Player?.Account == account);
    }

    /// <summary>Keeps a player in the room as long as the line holds.</summary>
    /// <param name="heard">How many of the other side's decisions have come through before.</param>
    public async Task Sit(int place, Visitor player, int heard, LineSocket socket, CancellationToken aborted)
    {
        var line = new Connection(socket);
        lock (gate)
        {
            if (Refusal(place, player) is { } reason)
            {
                line.Send("@error|" + reason);
                line.End();
            }
            else Welcome(place, player, heard, line);
        }
        var writing = line.WriteAll();
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(aborted, line.Ended);
        try
        {
            while (await socket.Read(stop.Token) is { } text)
                lock (gate)
                    if (seats[place].Line == line) Hear(place, text);
        }
        catch (Exception failure) when (failure is WebSocketException or OperationCanceledException or IOException or InvalidDataException)
        {
            // A broken line; the player may come back.
        }
        lock (gate) Miss(place, line);
        line.End();
        await writing;
    }

    /// <summary>Whoever was away for too long has left. True when nobody needs the room any more.</summary>
    public bool Sweep()
    {
        lock (gate)
        {
            for (var place = 0; place < seats.Length; place++)
                if (seats[place] is { Player: not null, Line: null, HasLeft: false } seat && Environment.TickCount64 - seat.AwaySince > awayWindow.TotalMilliseconds) Leave(place);
            return closed;
        }
    }

    string? Refusal(int place, Visitor player)
    {
        if (closed || seats[place].HasLeft || seats[place].Player is null && seats[1 - place].HasLeft) return "no_room";
        if (player.Version != host.Version) return "other_version";
        return (seats[place].Player ?? guest) is { } owner && owner.Key != player.Key ? "room_full" : null;
    }

    void Welcome(int place, Visitor player, int heard, Connection line)
    {
        var (seat, other) = (seats[place], seats[1 - place]);
        seat.Take(player, line);
        if (seat.MissesPartner || heard > seat.ToHear.Count)
        {
            heard = 0;
            seat.Tell("@peer_out");
        }
        if (other.Lobby is not null) seat.Tell(other.Lobby);
        foreach (var decision in seat.ToHear.Skip(heard)) seat.Tell(decision);
        if (other.HasLeft) seat.Tell("@peer_left");
        else if (other.Line is not null) seat.Tell("@peer_here");
        else if (other.Said > 0) seat.Tell("@peer_away");
        other.Tell("@peer_here");
    }

    void Hear(int place, string text)
    {
        var (seat, other) = (seats[place], seats[1 - place]);
        // The line works: what was sent over it has arrived.
        seat.MissesPartner = false;
        var fields = text.Split('|', 3);
        switch (fields[0])
        {
            case "@leave":
                Leave(place);
                break;
            case "@lobby":
                seat.Lobby = text;
                seat.LobbyBytes += text.Length;
                if (seat.LobbyBytes > MostBytes) Flood(place);
                else other.Tell(text);
                break;
            case "@meta" when fields.Length == 3:
                seat.Meta = (Cut(fields[1]), Cut(fields[2]));
                break;
            case "@result" when fields.Length == 3 && int.TryParse(fields[2], NumberStyles.None, CultureInfo.InvariantCulture, out var turns):
                seat.Result = (fields[1], turns);
                break;
            case var number when fields.Length > 1 && int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out var said) && said == seat.Said + 1:
                seat.Said = said;
                if (other is { Player: null, WasVacated: true }) break;
                if (other.ToHear.Count >= MostDecisions || other.BytesToHear > MostBytes) Flood(place);
                else other.Hear(text[(number.Length + 1)..]);
                break;
        }
    }

    /// <summary>Whoever says more than anybody can has left; otherwise that would be a way out of a lost match.</summary>
    void Flood(int place)
    {
        seats[place].Tell("@error|flood");
        Leave(place);
    }

    void Miss(int place, Connection line)
    {
        var seat = seats[place];
        if (seat.Line != line) return;
        (seat.Line, seat.AwaySince) = (null, Environment.TickCount64);
        seats[1 - place].Tell("@peer_away");
    }

    void Leave(int place)
    {
        var (seat, other) = (seats[place], seats[1 - place]);
        if (place == 1 && !IsPlaying && guest is null)
        {
            // Somebody else may take the guest's place.
            seat.Vacate();
            other.ForgetPartner();
            other.Tell("@peer_out");
        }
        else
        {
            seat.Leave();
            other.Tell("@peer_left");
        }
        closed = Array.TrueForAll(seats, static seat => seat.Player is null || seat.HasLeft);
        if (!closed || !IsPlaying) return;
        try
        {
            RecordMatch();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The match in room {Code} could not be added to the players' histories", failure);
        }
    }

    /// <summary>Both players' histories get the match, unless both claim to have won.</summary>
    void RecordMatch()
    {
        const string Win = "win", Left = "left";
        if (seats.Count(seat => seat.Result?.Outcome == Win) > 1) return;
        var turns = seats.Max(seat => seat.Result?.Turns ?? 0);
        for (var place = 0; place < seats.Length; place++)
        {
            var (seat, other) = (seats[place], seats[1 - place]);
            if (seat.Player?.Account is not { } id || accounts.ById(id) is not { } account || seat.Result is null && other.Result is null) continue;
            accounts.AddMatch(account, new()
            {
                result = seat.Result is { Outcome: Win or "lose" or "draw" } result ? result.Outcome : Left,
                online = true,
                deck = seat.Meta.Deck,
                oshi = seat.Meta.Oshi,
                opponent = other.Player?.Account is { } rival ? accounts.ById(rival)?.Name : "",
                opponentDeck = other.Meta.Deck,
                opponentOshi = other.Meta.Oshi,
                turns = Math.Min(turns, 1000),
                date = begun,
            });
        }
    }

    static string Cut(string text) => text.Length > LongestName ? text[..LongestName] : text;
}
