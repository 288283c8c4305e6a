using System.Globalization;

namespace VeskaTcg.Backend.Rooms;

/// <summary>One side of a room. The room's lock guards it.</summary>
sealed class Seat
{
    /// <summary>Who sits here, also while the line is broken.</summary>
    public Visitor? Player { get; set; }

    /// <summary>None while the player is away.</summary>
    public Connection? Line { get; set; }

    /// <summary>Since when, or since when this player is expected.</summary>
    public long AwaySince { get; set; }

    /// <summary>How many decisions this player has sent.</summary>
    public int Said { get; set; }

    /// <summary>What the other side has said, numbered for this player; a new line begins after what the old one has brought.</summary>
    public List<string> ToHear { get; } = [];
    public int CharactersToHear { get; private set; }

    /// <summary>Gone for good: the other side has won, or must look for another room.</summary>
    public bool HasLeft { get; set; }

    /// <summary>Away for too long to be waited for, but the other player has lost: the seat is only kept to tell her.</summary>
    public bool HasWonAway { get; set; }

    /// <summary>Somebody sat here and went. What was meant for them is for nobody else.</summary>
    public bool WasVacated { get; private set; }

    /// <summary>The last partner left, and it isn't certain that this player knows.</summary>
    public bool MissesPartner { get; set; }
    public string? Lobby { get; set; }

    /// <summary>All that this player ever told in the lobby.</summary>
    public int LobbyCharacters { get; set; }
    public (string Deck, string Oshi) Meta { get; set; } = ("", "");

    /// <summary>When this player's game set up the board, in UTC; none for one that never got so far.</summary>
    public DateTime? Begun { get; set; }

    /// <summary>Was the first to concede, or was sent away for flooding.</summary>
    public bool GaveUp { get; set; }
    public (string Outcome, int Turns)? Result { get; set; }

    /// <summary>The match is in this player's history.</summary>
    public bool IsRecorded { get; set; }

    public void Tell(string line) => Line?.Send(line);

    /// <summary>Keeps a decision of the other side, and passes it on if somebody is here.</summary>
    public void Hear(string decision)
    {
        if (HasLeft) return;
        var line = string.Create(CultureInfo.InvariantCulture, $"{ToHear.Count + 1}|{decision}");
        ToHear.Add(line);
        CharactersToHear += line.Length;
        Tell(line);
    }

    public void Take(Visitor player, Connection line)
    {
        // Two devices would go on taking the seat from each other.
        if (Player is { } sitting && sitting.Session != player.Session) Tell("@error|own_room");
        // The player's game was faster than the news that its old line is broken.
        Line?.End();
        (Player, Line, WasVacated, HasWonAway) = (player, line, false, false);
    }

    public void Leave()
    {
        Line?.End();
        (Line, HasLeft) = (null, true);
        ToHear.Clear();
    }

    /// <summary>Free for somebody else.</summary>
    public void Vacate()
    {
        Line?.End();
        (Player, Line, Lobby, LobbyCharacters, Said, WasVacated) = (null, null, null, 0, 0, true);
        (Meta, Begun, GaveUp) = (("", ""), null, false);
        ForgetPartner();
        MissesPartner = false;
    }

    /// <summary>The next partner's decisions are counted from one.</summary>
    public void ForgetPartner()
    {
        ToHear.Clear();
        (CharactersToHear, MissesPartner) = (0, true);
    }
}
