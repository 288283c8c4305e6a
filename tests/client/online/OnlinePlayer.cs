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
    static TappedLink line = null!;

    /// <summary>Opens the match on an in-process line, whose far end <see cref="Hear"/> and <see cref="Tell"/> hold.</summary>
    public static void BeginHere(bool isHost, int seed, string sets)
    {
        GameFiles.BeginWithAllCards();
        var (host, guest) = LoopbackLink.Pair();
        farEnd = isHost ? guest : host;
        Open(isHost ? host : guest, seed, sets);
    }

    /// <summary>Enters a room of the service at this address, and opens the match.</summary>
    public static void BeginInRoom(string address, string room, string account, bool isHost, int seed, string sets)
    {
        GameFiles.BeginWithAllCards();
        GateConfig.BaseUrl = address;
        var parts = account.Split('|');
        AccountStore.Reload();
        AccountStore.Remember(new() { Id = 1, Name = parts[0], Serial = "0001", Token = parts[1] });
        Open(RoomClient.Join(room, isHost, ""), seed, sets);
    }

    /// <summary>One frame. How long it lasts says the other side; nobody's time runs out while a line is on its way.</summary>
    public static void Step(double seconds)
    {
        App.Step(EffectWorker.WaitForNews() ? seconds : 0);
        person.Act();
        MatchReplayRecorder.Current?.Stop();
    }

    /// <summary>"Ongoing" until the result is on the screen.</summary>
    public static string Result() => scene.Result.IsShowing ? turns.State.Result.ToString() : nameof(GameResult.Ongoing);

    /// <summary>What this device has told the other one, at each point where both compare the match.</summary>
    public static string[] Hashes() => [.. line.Hashes];

    public static int Turn() => turns.State?.TurnNumber ?? 0;

    public static string Status() => $"turn {Turn()}, {turns.State?.CurrentPhase}, \"{scene.Prompt.Text}\", log: {string.Join(" / ", GameLogView.Lines.TakeLast(4))}"
        + string.Concat(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => "\n" + line.Text));

    public static string? Hear() => farEnd.TryReceive(out var intent) ? intent.Encode() : null;

    public static void Tell(string intent) => farEnd.Send(PlayerIntent.Decode(intent)!);

    public static int Said() => ((RoomClient)line.Link).Said;

    public static int Heard() => ((RoomClient)line.Link).Heard;

    public static void Leave() => line.Close();

    static void Open(IMatchLink link, int seed, string sets)
    {
        CardInstance.ResetInstanceIdCounter();
        line = new(link);
        MatchSession.Clear();
        (MatchSession.Link, MatchSession.Seed, MatchSession.HostStarts, MatchSession.ExplicitDecisions) = (line, seed, seed % 2 == 0, true);
        (MatchSession.HostDeck, MatchSession.GuestDeck) = (WholeMatch.Deck(sets.Split('|')[0], seed), WholeMatch.Deck(sets.Split('|')[1], seed));
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
        Scenes.Load(BoardScene.Name);
        App.Step(0);
        scene = Scenes.Find<BoardScene>()!;
        scene.Log.MaxLines = 5;
        turns = Scenes.Find<TurnController>()!;
        person = new(scene, turns, Scenes.Find<GameStartController>()!);
    }
}
