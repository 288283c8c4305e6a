using System.Text.Json;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>Sits at a device of an online match, in the game's own scene.</summary>
public static class OnlinePlayer
{
    static BoardScene? scene;
    static TurnController? turns;
    static ScriptedPlayer? person;
    static LoopbackLink farEnd = null!;
    static TappedLink? line;
    static bool isReady;
    static GameResult result;
    static bool hasLeft;

    /// <summary>Opens the match on an in-process line, whose far end <see cref="Hear"/> and <see cref="Tell"/> hold.</summary>
    public static void BeginHere(bool isHost, int seed, string sets)
    {
        GameFiles.BeginWithAllCards();
        var (host, guest) = LoopbackLink.Pair();
        farEnd = isHost ? guest : host;
        Open(isHost ? host : guest, seed, sets);
    }

    /// <summary>Opens the multiplayer screens and takes a seat: in a new room, or in the one with this code.</summary>
    /// <param name="account">Name and token.</param>
    public static void BeginInMenus(string address, string account, string room, int seed, string set)
    {
        GameFiles.BeginWithAllCards();
        GameFiles.Begin(new() { Time = new ServiceDate() });
        GateConfig.BaseUrl = address;
        var parts = account.Split('|');
        AccountStore.Reload();
        AccountStore.Remember(new() { Id = 1, Name = parts[0], Serial = "0001", Token = parts[1] });
        CardInstance.ResetInstanceIdCounter();
        MatchSession.Clear();
        (scene, turns, person, line, isReady, result, hasLeft) = (null, null, null, null, false, GameResult.Ongoing, false);
        MenuScenes.AddAll();
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
        OnlineFlow.LastChosen = WholeMatch.Deck(set, seed);
        OnlineFlow.NewSeed = () => seed;
        OnlineFlow.JoinRoom = static (code, host) => line = new(RoomClient.Join(code, host, ""));
        Scenes.Load(MenuSceneNames.Multiplayer);
        App.Step(0);
        App.Step(0);
        var rooms = Scenes.Find<OnlineFlow>()!;
        if (room.Length == 0) rooms.OpenCreate();
        else rooms.OpenJoin(room);
    }

    /// <summary>One frame. How long it lasts says the other side; nobody's time runs out while a line is on its way.</summary>
    public static void Step(double seconds)
    {
        App.Step(EffectWorker.WaitForNews() ? seconds : 0);
        if (hasLeft) return;
        if (person is null) PlayMenus();
        else person.Act();
        if (scene?.Result.IsShowing == true) result = turns!.State.Result;
        MatchReplayRecorder.Current?.Stop();
    }

    /// <summary>"Ongoing" until the result is on the screen.</summary>
    public static string Result() => result.ToString();

    /// <summary>What this device has told the other one, at each point where both compare the match.</summary>
    public static string[] Hashes() => [.. line?.Hashes ?? []];

    public static int Turn() => turns?.State?.TurnNumber ?? 0;

    public static string Status()
    {
        var prompt = scene?.Prompt.Text ?? Scenes.Find<OnlineFlow>()?.Status?.Text;
        var errors = Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => "\n" + line.Text);
        return $"turn {Turn()}, {turns?.State?.CurrentPhase}, \"{prompt}\", log: {string.Join(" / ", GameLogView.Lines.TakeLast(4))}{string.Concat(errors)}";
    }

    /// <summary>The result of the match that the profile finds for a record of the service.</summary>
    public static string? KeptResult(string record)
    {
        var listed = JsonSerializer.Deserialize<ProfileStats.Record>(record)!;
        return ProfilePanel.LocalMatches([listed], MatchHistory.All).GetValueOrDefault(listed)?.Result;
    }

    public static string? Hear() => farEnd.TryReceive(out var intent) ? intent.Encode() : null;

    public static void Tell(string intent) => farEnd.Send(PlayerIntent.Decode(intent)!);

    public static int Said() => line?.Line?.Said ?? 0;

    public static int Heard() => line?.Line?.Heard ?? 0;

    public static string Room() => line?.Room ?? "";

    /// <summary>Closes the result, which leads back to the menus.</summary>
    public static void Leave()
    {
        hasLeft = true;
        scene!.Result.CloseButton!.Click!();
        for (var frames = 0; Scenes.Current == BoardScene.Name; frames++)
        {
            Assert.True(frames < 1000, "The way back is closed.");
            App.Step(0.1);
        }
    }

    /// <summary>Is ready as soon as somebody else is there, and says who goes first.</summary>
    static void PlayMenus()
    {
        if (Scenes.Find<RpsLoadingFlow>() is { } round)
        {
            round.Pick(line is { IsHost: true } ? HandSign.Paper : HandSign.Rock);
            round.ChooseIStart();
        }
        if (Scenes.Find<OnlineFlow>() is { } rooms && line?.PeerLobby is not null && !isReady)
        {
            rooms.ToggleReady();
            isReady = true;
        }
        if (Scenes.Find<BoardScene>() is not null) TakeSeat();
    }

    static void TakeSeat()
    {
        (result, hasLeft) = (GameResult.Ongoing, false);
        scene = Scenes.Find<BoardScene>()!;
        scene.Log.MaxLines = 5;
        turns = Scenes.Find<TurnController>()!;
        person = new(scene, turns, Scenes.Find<GameStartController>()!);
    }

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
        TakeSeat();
    }

    /// <summary>Frames pass as fast as they are stepped, but the date is the one that the service sees.</summary>
    sealed class ServiceDate : ITimeSource
    {
        readonly FrameTime frames = new();

        public double Elapsed => frames.Elapsed;
        public DateTime UtcNow => DateTime.UtcNow;

        public void OnFrame(double seconds) => frames.OnFrame(seconds);
    }
}
