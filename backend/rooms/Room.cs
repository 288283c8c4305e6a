using System.Globalization;
using System.Net.WebSockets;
using VeskaTcg.Backend.Accounts;
using VeskaTcg.Engine.Network;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Rooms;

/// <summary>Two players and what they say to each other. What one says while the other is away is kept.</summary>
sealed partial class Room
{
    /// <summary>What one seat may say in the lobby, and again in the match: many times what the longest match needs.</summary>
    public const int MostCharacters = 512 * 1024;

    /// <summary>Fewer than a game lets wait for it, so that a flood ends here.</summary>
    const int MostDecisions = 9_000;

    readonly Lock gate = new();
    readonly Seat[] seats = [new(), new()];
    readonly Visitor host;
    readonly Visitor? guest;
    readonly Settings settings;
    readonly Histories histories;

    /// <summary>When somebody was last away from a match for too long; 0 for never. That game notices late, and is told that it has lost its seat, not that the room is unknown.</summary>
    long missedSince;
    bool stopped;

    public Room(string code, Visitor host, Visitor? guest, Settings settings, Histories histories)
    {
        (Code, this.host, this.guest, this.settings, this.histories) = (code, host, guest, settings, histories);
        (seats[0].Player, seats[1].Player) = (host, guest);
        seats[0].AwaySince = seats[1].AwaySince = settings.Time.GetTimestamp();
    }

    public string Code { get; }

    /// <summary>The match has begun: whoever leaves now can't be replaced.</summary>
    bool IsPlaying => seats[0].Said > 0 && seats[1].Said > 0;

    bool IsClosed => Array.TrueForAll(seats, static seat => seat.Player is null || seat.HasLeft);

    /// <summary>The player sits here, or is expected.</summary>
    public bool Holds(string key)
    {
        lock (gate) return Array.Exists(seats, seat => seat is { HasLeft: false, HasWonAway: false } && seat.Player?.Key == key);
    }

    /// <summary>The player has won here while away, and hasn't heard of it.</summary>
    public bool HasNewsFor(string key)
    {
        lock (gate) return Array.Exists(seats, seat => seat is { HasLeft: false, HasWonAway: true } && seat.Player?.Key == key);
    }

    /// <summary>The player has a seat here, or had one until the end: this room's code is no guess.</summary>
    public bool Knows(string key)
    {
        lock (gate) return Array.Exists(seats, seat => seat.Player?.Key == key);
    }

    /// <summary>Who has lost the match by leaving it.</summary>
    public string[] Leavers()
    {
        lock (gate) return [.. seats.Where((seat, place) => Outcome(seat, seats[1 - place]) == Left).Select(static seat => seat.Player!.Key)];
    }

    /// <summary>Who came here with this token; none when nobody has.</summary>
    public Visitor? Seated(string? token)
    {
        if (string.IsNullOrEmpty(token)) return null;
        var mark = AccountBook.Mark(token);
        lock (gate) return Array.Find(seats, seat => seat.Player?.Session == mark)?.Player;
    }

    /// <summary>Somebody who is invited finds the host, and a seat.</summary>
    public bool HasSeatFree()
    {
        lock (gate) return !stopped && guest is null && !seats[0].HasLeft && seats[1] is { Player: null, HasLeft: false };
    }

    /// <summary>Keeps a player in the room as long as the line holds.</summary>
    /// <param name="heard">How many of the other side's decisions have come through before.</param>
    public async Task Sit(int place, Visitor player, int heard, LineSocket socket, CancellationToken aborted)
    {
        var line = new Connection(socket);
        lock (gate)
        {
            // Too late is too late, also between two sweeps.
            GiveUpOnTheAbsent();
            if (ForgottenSeat(place, player, heard) is >= 0 and var old && seats[old].Line is null) Leave(old);
            if (Refusal(place, player, heard) is { } reason)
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

    /// <summary>The player was expected, and won't come.</summary>
    public void GiveUpSeat(string key)
    {
        lock (gate)
        {
            var place = Array.FindIndex(seats, seat => seat is { Line: null, HasLeft: false } && seat.Player?.Key == key);
            if (place >= 0) Leave(place);
        }
    }

    /// <summary>True when nobody needs the room any more.</summary>
    public bool Sweep()
    {
        lock (gate)
        {
            GiveUpOnTheAbsent();
            return IsClosed && (missedSince == 0 || settings.Time.GetElapsedTime(missedSince) >= 2 * settings.AwayWindow);
        }
    }

    /// <summary>The service goes down. That is nobody's fault: a match that is still open has no winner.</summary>
    public void Stop()
    {
        lock (gate)
        {
            stopped = true;
            foreach (var seat in seats)
            {
                seat.Tell("@error|restart");
                seat.Leave();
            }
            RecordWhatIsKnown();
        }
    }

    /// <summary>Whoever was away for too long has left. That is the silence of one player's line, and only the service knows whose.</summary>
    void GiveUpOnTheAbsent()
    {
        for (var place = 0; place < seats.Length; place++)
        {
            if (seats[place] is not { Player: not null, Line: null, HasLeft: false } seat) continue;
            var away = settings.Time.GetElapsedTime(seat.AwaySince);
            if (away <= settings.AwayWindow) continue;
            // Whoever has won meanwhile has nothing to lose, and should still hear of it, also when her computer has slept for half an hour.
            if (away <= 30 * settings.AwayWindow && seats[1 - place] is { GaveUp: true } or { Result.Outcome: Lose })
            {
                seat.HasWonAway = true;
                RecordWhatIsKnown();
                continue;
            }
            if (IsPlaying) missedSince = settings.Time.GetTimestamp();
            Leave(place);
        }
    }

    /// <summary>
    /// Where somebody sits in the match who comes in as a new guest: that game was killed, or this is another device.
    /// Only a guest who has said no more than hello can begin anew.
    /// </summary>
    int ForgottenSeat(int place, Visitor player, int heard) => place == 1 && heard == 0 && IsPlaying
        ? Array.FindIndex(seats, seat => !seat.HasLeft && seat.Player?.Key == player.Key && (seat == seats[0] || seat.Said > 1)) : -1;

    string? Refusal(int place, Visitor player, int heard)
    {
        var (seat, other) = (seats[place], seats[1 - place]);
        if (stopped) return "restart";
        // Whoever has played to the end, or has won, only tries an old code.
        if (IsPlaying && Array.FindIndex(seats, one => one.HasLeft && one.Player?.Key == player.Key) is >= 0 and var old)
            return Outcome(seats[old], seats[1 - old]) is not (Left or null) ? "no_room" : heard > 0 ? "left" : "match_lost";
        if (seat.HasLeft || seat.Player is null && other.HasLeft) return "no_room";
        if (other.Player?.Key == player.Key || ForgottenSeat(place, player, heard) >= 0) return "own_room";
        if (player.Version != host.Version) return "other_version";
        return seat.Player is { } owner && owner.Key != player.Key ? "room_full" : null;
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
                seat.LobbyCharacters += text.Length;
                if (seat.LobbyCharacters > MostCharacters) Flood(place);
                else other.Tell(seat.Lobby = Introductions.InLobby(text, seat.Player!));
                break;
            case "@meta" when fields.Length == 3:
                seat.Meta = (Kept.Text(fields[1]), Kept.Text(fields[2]));
                seat.Begun ??= DateTime.UtcNow;
                break;
            case "@result" when fields.Length == 3 && int.TryParse(fields[2], NumberStyles.None, CultureInfo.InvariantCulture, out var turns):
                Report(place, fields[1], turns);
                break;
            case var number when fields.Length > 1 && int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out var said) && said == seat.Said + 1:
                seat.Said = said;
                Pass(place, text[(number.Length + 1)..]);
                break;
        }
    }

    void Pass(int place, string decision)
    {
        var (seat, other) = (seats[place], seats[1 - place]);
        if (other is { Player: null, WasVacated: true }) return;
        if (other.ToHear.Count >= MostDecisions || other.CharactersToHear + decision.Length > MostCharacters)
        {
            Flood(place);
            return;
        }
        // Read as the other game will read it, so that no spelling gets past.
        var intent = PlayerIntent.Decode(decision);
        if (intent is { Kind: IntentKind.Concede }) GiveUp(place);
        other.Hear(intent is { Kind: IntentKind.Hello } ? Introductions.InHello(intent, seat.Player!) : decision);
    }

    /// <summary>Whoever says more than anybody can has left; otherwise that would be a way out of a lost match.</summary>
    void Flood(int place)
    {
        seats[place].Tell("@error|flood");
        GiveUp(place);
        Leave(place);
    }

    /// <summary>Against somebody who has given up or is gone, there is nothing left to lose.</summary>
    void GiveUp(int place) => seats[place].GaveUp |= IsPlaying && seats[1 - place] is { GaveUp: false, HasLeft: false };

    void Miss(int place, Connection line)
    {
        var seat = seats[place];
        if (seat.Line != line) return;
        (seat.Line, seat.AwaySince) = (null, settings.Time.GetTimestamp());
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
        RecordWhatIsKnown();
    }
}
