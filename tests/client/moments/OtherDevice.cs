/*
 * Plays the rival's side of a room link in memory: Send answers at once by putting a message in a
 * queue, and TryReceive hands it out later. A test moves her by hand through the methods that fill
 * her seat, concede, leave or break the line. Each change of the seat goes through Show, which
 * raises the version together with the payload.
 */
using VeskaTcg.Engine.Network;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Moments;

/// <summary>Somebody online who agrees to everything, and loses at rock, paper, scissors.</summary>
sealed class OtherDevice(string room, bool host, SavedDeck deck) : IRoomLink
{
    readonly Queue<PlayerIntent> inbox = [];

    public string Room => room;
    public bool IsHost => host;
    public string? PeerLobby { get; private set; }
    public int PeerLobbyVersion { get; private set; }
    public int PeersGone { get; private set; }
    public bool Connected => Problem.Length == 0;
    public string Problem { get; private set; } = "";
    public bool PeerLeft { get; private set; }
    public bool PeerConceded { get; private set; }

    /// <summary>Whether the player has said that she goes, so that nobody waits for her.</summary>
    public bool HasBeenLeft { get; private set; }

    /// <summary>How the match ended, as the service was told.</summary>
    public string? Outcome { get; private set; }

    public void Sit(bool ready) => Show(new RoomSeat { Name = "Bea", Ready = ready, Deck = DeckCode.Encode(deck) }.Encode());

    public void GiveUp() => PeerConceded = true;

    /// <summary>
    /// PeerLeft stays true even if Sit fills the seat again, while PeersGone counts on: leave, sit
    /// and leave makes 2.
    /// </summary>
    public void Leave()
    {
        PeerLeft = true;
        PeersGone++;
        Show(null);
    }

    public void LoseHerLine() => Problem = OnlineProblem.ServiceDown;

    public void Say(PlayerIntent intent) => inbox.Enqueue(intent);

    public bool HasHeardAll => inbox.Count == 0;

    public void Send(PlayerIntent intent)
    {
        // Once set it stays set, so a later message can't take the concession back.
        HasBeenLeft |= intent.Kind == IntentKind.Concede;
        // A hash goes back unchanged, so her side of the comparison equals the player's. Kinds
        // other than these three get no answer.
        if (intent.Kind == IntentKind.Hello) Say(new() { Kind = IntentKind.Hello, Text = RoomHello.Write("Bea", deck, new() { Name = "Bea", Serial = "0002" }) });
        else if (intent.Kind == IntentKind.Rps) Say(new() { Kind = IntentKind.Rps, Number = (int)HandSign.Scissors });
        else if (intent.Kind == IntentKind.Hash) Say(intent);
    }

    public bool TryReceive(out PlayerIntent intent) => inbox.TryDequeue(out intent!);

    public bool TryReceiveEmote(out int index)
    {
        index = 0;
        return false;
    }

    public void SendLobby(string payload) { }

    public void SendMeta(string deck, string oshi) { }

    public void SendResult(string outcome, int turns) => Outcome = outcome;

    /// <summary>
    /// Closing counts as leaving only while the line holds; after LoseHerLine it changes nothing.
    /// </summary>
    public void Close() => HasBeenLeft |= Connected;

    void Show(string? seat)
    {
        PeerLobby = seat;
        PeerLobbyVersion++;
    }
}
