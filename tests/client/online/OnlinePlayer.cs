using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>Sits at a device of an online match, in the game's own scene.</summary>
public static class OnlinePlayer
{
    static BoardScene scene = null!;
    static TurnController turns = null!;
    static ScriptedPlayer person = null!;
    static LoopbackLink farEnd = null!;
    static List<string> hashes = [];
    static int turn;

    /// <summary>Opens the match on an in-process line, whose far end <see cref="Hear"/> and <see cref="Tell"/> hold.</summary>
    public static void BeginHere(bool isHost, int seed)
    {
        GameFiles.BeginWithAllCards();
        var (host, guest) = LoopbackLink.Pair();
        farEnd = isHost ? guest : host;
        Open(isHost ? host : guest, seed);
    }

    /// <summary>Enters a room of the service at this address, and opens the match.</summary>
    public static void BeginInRoom(string address, string room, string account, bool isHost, int seed)
    {
        GameFiles.BeginWithAllCards();
        GateConfig.BaseUrl = address;
        var parts = account.Split('|');
        AccountStore.Reload();
        AccountStore.Remember(new() { Id = 1, Name = parts[0], Serial = "0001", Token = parts[1] });
        Open(RoomClient.Join(room, isHost, ""), seed);
    }

    /// <summary>One frame. How long it lasts says the other side; nobody's time runs out while a line is on its way.</summary>
    public static void Step(double seconds)
    {
        App.Step(EffectWorker.WaitForNews() ? seconds : 0);
        person.Act();
        if (turns.State is not { } state || turn == state.TurnNumber) return;
        turn = state.TurnNumber;
        MatchReplayRecorder.Current?.Stop();
        hashes.Add(StateHash.Compute(state));
    }

    /// <summary>"Ongoing" until the result is on the screen.</summary>
    public static string Result() => scene.Result.IsShowing ? turns.State.Result.ToString() : nameof(GameResult.Ongoing);

    public static string[] Hashes() => [.. hashes];

    public static string Status() => $"turn {turn}, {turns.State?.CurrentPhase}, \"{scene.Prompt.Text}\", log: {string.Join(" / ", GameLogView.Lines.TakeLast(4))}"
        + string.Concat(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => "\n" + line.Text));

    public static string? Hear() => farEnd.TryReceive(out var intent) ? intent.Encode() : null;

    public static void Tell(string line) => farEnd.Send(PlayerIntent.Decode(line)!);

    public static int Said() => ((RoomClient)MatchSession.Link!).Said;

    public static int Heard() => ((RoomClient)MatchSession.Link!).Heard;

    public static void Leave() => MatchSession.Link!.Close();

    static void Open(IMatchLink link, int seed)
    {
        CardInstance.ResetInstanceIdCounter();
        (hashes, turn) = ([], 0);
        MatchSession.Clear();
        (MatchSession.Link, MatchSession.Seed, MatchSession.HostStarts, MatchSession.ExplicitDecisions) = (link, seed, seed % 2 == 0, true);
        (MatchSession.HostDeck, MatchSession.GuestDeck) = (WholeMatch.Deck("qSD01", seed), WholeMatch.Deck("qSD02", seed));
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
        Scenes.Load(BoardScene.Name);
        App.Step(0);
        scene = Scenes.Find<BoardScene>()!;
        scene.Log.MaxLines = 5;
        turns = Scenes.Find<TurnController>()!;
        person = new(scene, turns, Scenes.Find<GameStartController>()!);
    }
}
