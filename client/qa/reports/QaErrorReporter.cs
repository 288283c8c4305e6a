/*
 * Passes logged errors on to the online service. Create subscribes OnLog, which puts error lines
 * into a bounded queue from any thread. OnUpdate empties that queue, drops repeats, lines beyond
 * the session's limit and those without a code or token, and starts Send for the rest. Only one
 * post runs at a time; the sending flag makes the others wait in the queue.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Online;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Tells the online service of errors that testers run into, each once.</summary>
public sealed partial class QaErrorReporter : Component
{
    const string Address = "/v1/error";
    const int MaxQueued = 200;
    const int MaxPerSession = 20;
    const int LongestMessage = 1000;
    const int LongestStack = 4000;

    /// <summary>
    /// Shared between the logging threads and OnUpdate, hence the concurrent queue. The separate
    /// counter lets a thread claim its place in one atomic step.
    /// </summary>
    static readonly ConcurrentQueue<LogLine> queue = [];
    static int queued;

    readonly HashSet<string> seen = [];
    int sent;
    bool sending;

    public static QaErrorReporter Create()
    {
        var node = new Node(nameof(QaErrorReporter));
        Scenes.Keep(node);
        // Taking the handler off first leaves one subscription however often Create runs.
        Log.Written -= OnLog;
        Log.Written += OnLog;
        return node.Add<QaErrorReporter>();
    }

    /// <summary>Called on whatever thread something went wrong.</summary>
    static void OnLog(LogLine line)
    {
        if (line.Level != LogLevel.Error) return;
        // Counts first and checks afterwards: if two threads meet at 199, they get 200 and 201,
        // and only the first may queue its line.
        if (Interlocked.Increment(ref queued) > MaxQueued) Interlocked.Decrement(ref queued);
        else queue.Enqueue(line);
    }

    protected override void OnUpdate()
    {
        // Dropped lines are skipped in the same update; once a post is under way, the rest stay
        // queued.
        while (!sending && queue.TryDequeue(out var line))
        {
            Interlocked.Decrement(ref queued);
            if (sent >= MaxPerSession || !seen.Add(Hash(line.Text, line.Failure?.ToString())) || WebDemo.Active) continue;
            // Either a tester code or an account token will do.
            if (GateConfig.TesterCode.Length == 0 && AccountStore.Token.Length == 0) continue;
            sent++;
            StartRoutine(Send(line));
        }
    }

    IEnumerator Send(LogLine line)
    {
        sending = true;
        try
        {
            // Nobody waits for the answer, and nothing is sent twice.
            yield return ServiceRequest.Post(Address, new Body(line.Text, line.Failure?.ToString()), GateConfig.TimeoutSeconds, static _ => { });
        }
        finally
        {
            // In finally, so that a routine that ends early doesn't block all later reports.
            sending = false;
        }
    }

    /// <summary>The same for errors that come from the same place in the game's code and differ in numbers only.</summary>
    internal static string Hash(string? message, string? stack)
    {
        // Joins the message, the first stack line and the first frame of the game's own code. User
        // names are cleaned out first, so the same error hashes alike on different computers.
        var text = $"{Clean(message, 300)}|{Clean(stack?.Split('\n')[0], 300)}|{OwnFrame().Match($"{stack}\n{message}").Value}";
        // "Card 12" and "Card 57" both become "Card #". Eight bytes of the digest give 16 hex
        // digits.
        return Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(Numbers().Replace(text, "#"))).AsSpan(0, 8));
    }

    /// <summary>Leaves out the name of whoever uses the computer.</summary>
    internal static string Clean(string? text, int max)
    {
        // Replaces before cutting; the other way round, a path cut in half might no longer match
        // the pattern.
        var clean = UserPath().Replace(text ?? "", "$1<user>");
        return clean.Length > max ? clean[..max] : clean;
    }

    /// <summary>
    /// The turn is added only on the board and once a turn has been counted.
    /// </summary>
    static string Context() => Scenes.Current == BoardScene.Name && MatchHistory.TurnsSoFar > 0
        ? string.Create(CultureInfo.InvariantCulture, $"{Scenes.Current}, turn {MatchHistory.TurnsSoFar}")
        : Scenes.Current;

    // On Windows a name may have blanks; then it ends with its folder.
    [GeneratedRegex("""([A-Za-z]:[\\/]+Users[\\/]+|(?<![\w.])(?:/var|/usr)?/(?:home|Users)/)(?:[^\\/\r\n":]+(?=\\)|[^\\/\s"':]+)""", RegexOptions.IgnoreCase)]
    private static partial Regex UserPath();

    /// <summary>
    /// Any word may stand before the namespace, because the runtime translates the "at". The match
    /// ends at the bracket, which leaves out parameters and file paths.
    /// </summary>
    [GeneratedRegex(@"^\s+\w+ VeskaTcg\.[^(\r\n]*", RegexOptions.Multiline | RegexOptions.IgnoreCase)]
    private static partial Regex OwnFrame();

    [GeneratedRegex(@"\d+")]
    private static partial Regex Numbers();

    /// <summary>
    /// The properties are filled when Send creates the body, so token and context are those of that
    /// moment. The hash is taken from the uncut text, as in OnUpdate, and thus equals the one
    /// checked there.
    /// </summary>
    sealed class Body(string message, string? stack)
    {
        [JsonPropertyName("code")] public string Code { get; } = GateConfig.TesterCode;
        [JsonPropertyName("token")] public string Token { get; } = AccountStore.Token;
        [JsonPropertyName("machine")] public string Machine { get; } = MachineId.Current;
        [JsonPropertyName("version")] public string Version { get; } = GateConfig.Version;
        [JsonPropertyName("hash")] public string Hash { get; } = Hash(message, stack);
        [JsonPropertyName("message")] public string Message { get; } = Clean(message, LongestMessage);
        [JsonPropertyName("stack")] public string Stack { get; } = Clean(stack, LongestStack);
        [JsonPropertyName("context")] public string Context { get; } = Context();
    }
}
