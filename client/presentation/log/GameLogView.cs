using System.Collections.Concurrent;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTCG.View;

/// <summary>The running account of the match, in the player's language. Any thread may add to it.</summary>
public sealed partial class GameLogView : Component
{
    const string GoldHex = "#EDCC73";
    const int NoThread = -1;

    /// <summary>The log follows new lines while it is scrolled no further up than this.</summary>
    const float BottomTolerance = 0.02f;

    static readonly ConcurrentQueue<string> incoming = new();
    static GameLogView? instance;
    static int mainThread = NoThread;

    readonly List<string> lines = [];
    bool changed;

    /// <summary>Hears every line as it is written, without markers; on any thread.</summary>
    public static event Action<string>? Written;

    /// <summary>While set, lines of the main thread go only here.</summary>
    public static List<string>? Held { get; set; }

    /// <summary>What the live panel shows, the oldest line first, without markers.</summary>
    public static IReadOnlyList<string> Lines => instance.IsAlive() ? [.. instance.lines.Select(GameLogCardMarkup.Plain)] : [];

    public static bool OnMainThread => mainThread == NoThread || mainThread == Environment.CurrentManagedThreadId;

    // What the scene supplies; built here unless it does.
    public Label? LogText { get; set; }
    public ScrollView? Scroll { get; set; }
    public int MaxLines { get; set; } = 150;

    public static void Log(string? message)
    {
        if (string.IsNullOrEmpty(message)) return;
        if (Held is { } held && OnMainThread)
        {
            held.Add(message);
            return;
        }
        var plain = GameLogCardMarkup.Plain(message);
        MatchReplayRecorder.Log(plain);
        MatchHistory.RecordLog(plain);
        Written?.Invoke(plain);
        if (!OnMainThread) incoming.Enqueue(message);
        else if (instance.IsAlive())
        {
            // What an effect has said meanwhile came first.
            instance.TakeIncoming();
            instance.Append(message);
        }
    }

    /// <summary>Says in gold what the player is asked to do.</summary>
    public static void Prompt(string? message)
    {
        if (!string.IsNullOrEmpty(message)) Log($"<color={GoldHex}>{message}</color>");
    }

    /// <summary>A card's name for a log line; a tap on it opens the card.</summary>
    public static string CardName(CardDefinition? definition) => GameLogCardMarkup.Name(definition);

    /// <summary>Makes a card's name in a finished line open the card.</summary>
    public static string LinkName(string message, CardDefinition? definition) =>
        CardText.Name(definition) is not { Length: > 0 } name || string.IsNullOrEmpty(message) || message.Contains("<card=", StringComparison.Ordinal)
            ? message
            : message.Replace(name, CardName(definition), StringComparison.Ordinal);

    public static void Clear()
    {
        if (!instance.IsAlive()) return;
        instance.lines.Clear();
        instance.Redraw();
    }

    public void Append(string message) => changed |= Keep(message);

    protected override void OnCreated()
    {
        instance = this;
        // An effect of the match before may have gone on talking.
        incoming.Clear();
        mainThread = Environment.CurrentManagedThreadId;
        if (LogText is null) Build();
        (LogText!.PointerTarget, LogText.RichText) = (true, true);
        LogText.Node.GetOrAdd<GameLogCardLinks>();
        Redraw();
    }

    protected override void OnEnabled() => FindViewport();

    protected override void OnDisabled() => ForgetViewport();

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }

    protected override void OnUpdate() => TakeIncoming();

    // Many lines may come in one frame; the whole text is set once.
    protected override void OnLateUpdate()
    {
        if (changed) Redraw();
    }

    void TakeIncoming()
    {
        while (incoming.TryDequeue(out var message)) Append(message);
    }

    bool Keep(string message)
    {
        if (lines.Count > 0 && lines[^1] == message) return false;
        lines.Add(message);
        if (lines.Count > MaxLines) lines.RemoveRange(0, lines.Count - MaxLines);
        return true;
    }

    void Redraw()
    {
        changed = false;
        if (LogText is null) return;
        var text = string.Join('\n', lines.Select((line, index) => index == lines.Count - 1 ? $"<b>{line}</b>" : line));
        var follow = Scroll is not { Content: { } content, Viewport: { } window } || content.Height <= window.Height || Scroll.VerticalPosition <= BottomTolerance;
        LogText.Text = LogText.Get<GameLogCardLinks>() is { } links ? GameLogCardMarkup.Display(text, links.Links) : GameLogCardMarkup.Plain(text);
        if (!follow || Scroll is null) return;
        Layout.Update();
        Scroll.VerticalPosition = 0;
    }
}
