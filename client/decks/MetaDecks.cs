/*
 * Serves tournament data from the best copy at hand and replaces it when the online service has
 * something newer. The first read of a property calls Load, which chooses between the shipped file
 * and the cache; the choice stays in data until Take or Reload changes it. Refresh is a coroutine:
 * it starts Request, yields until that has completed and hands the text to Take, which validates
 * it, caches it and raises Changed. A failed download or parse leaves the present data in use.
 */
using System.Collections;
using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Online;

namespace VeskaTCG.Decks;

/// <summary>What is played at tournaments, and how well it does.</summary>
public static partial class MetaDecks
{
    const string FileName = "meta_decks.json";
    const int LongestBody = 4_000_000;
    const double SecondsBetweenAttempts = 300;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    static Data? data;
    static bool refreshing;
    static double nextAttempt;

    /// <summary>Newer data has arrived.</summary>
    public static event Action? Changed;

    /// <summary>Asks the online service for its latest data, as text. None where there is no service.</summary>
    public static Func<CancellationToken, Task<string>>? Download
    {
        // An assigned delegate wins; assigning null brings back the service's own, if there is
        // one.
        get => field ?? (GateConfig.HasService ? static patience => ServiceRequest.GetText("/v1/meta", patience) : null);
        set;
    }

    public static IReadOnlyList<OshiGroup> Oshis => [.. Loaded.oshis?.OfType<OshiGroup>() ?? []];
    public static IReadOnlyList<Tournament> Events => [.. Loaded.events?.OfType<Tournament>() ?? []];
    public static string? CheckedAt => Loaded.checkedAt;
    public static string? Fetched => Loaded.fetched;
    public static string? Reviewed => Loaded.reviewed;

    /// <summary>The last attempt brought nothing that could be used.</summary>
    public static bool LastRefreshFailed { get; private set; }

    internal static string CachePath => Path.Combine(App.Folders.Data, "meta_remote_v2.json");

    static Data Loaded => data ??= Load();

    /// <summary>Starts over with what is on this machine.</summary>
    public static void Reload() => (data, nextAttempt) = (null, 0);

    /// <summary>Looks for newer data, once in five minutes at most.</summary>
    public static IEnumerator Refresh()
    {
        if (refreshing || Clock.RealTime < nextAttempt) yield break;
        refreshing = true;
        // Set before the request, so that a failed attempt has to wait out the five minutes too.
        nextAttempt = Clock.RealTime + SecondsBetweenAttempts;
        using var patience = new CancellationTokenSource(Patience);
        try
        {
            var request = Request(patience.Token);
            yield return Wait.Until(() => request.IsCompleted);
            // Request turns its failures into null and has completed by now, so Result neither
            // blocks nor throws.
            Take(request.Result);
        }
        finally
        {
            // Whoever leaves the screen meanwhile needs no answer any more.
            patience.Cancel();
            refreshing = false;
        }
    }

    static async Task<string?> Request(CancellationToken patience)
    {
        try
        {
            // WaitAsync ends the wait when the 20 seconds are over, even if the download ignores
            // its token.
            return Download is null ? null : await Download(patience).WaitAsync(patience).ConfigureAwait(false);
        }
        catch (Exception failure)
        {
            Log.Info($"[MetaDecks] {failure.Message}");
            return null;
        }
    }

    static void Take(string? body)
    {
        var news = body is { Length: <= LongestBody } ? Read(() => body, "[MetaDecks] Remote: ") : null;
        // Having no text counts as a failure, also where there is no service. Valid data that is
        // no newer doesn't: it is dropped without a write or an event.
        LastRefreshFailed = !Valid(news);
        if (LastRefreshFailed || Revision(news!) <= Revision(Loaded)) return;
        try
        {
            SafeFile.Write(CachePath, body!);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[MetaDecks] Cache write: {failure.Message}");
        }
        data = news;
        Changed?.Invoke();
    }

    static Data Load()
    {
        var shipped = Path.Combine(App.Folders.Content, FileName);
        var best = (StreamingFiles.Exists(shipped) ? Read(() => StreamingFiles.ReadAllText(shipped), $"[MetaDecks] No se pudo leer {FileName}: ") : null) ?? new();
        var cached = File.Exists(CachePath) ? Read(() => File.ReadAllText(CachePath), "[MetaDecks] Cache: ") : null;
        // Shipped data isn't put through Valid. When it is missing or unreadable, best is empty
        // and its revision is MinValue, so any valid cache wins; a tie goes to the cache too.
        return Valid(cached) && Revision(cached!) >= Revision(best) ? cached! : best;
    }

    /// <summary>
    /// Takes a delegate so that reading the file happens inside the try as well.
    /// </summary>
    static Data? Read(Func<string> text, string complaint)
    {
        try
        {
            return JsonSerializer.Deserialize<Data>(text());
        }
        catch (Exception failure) when (failure is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning(complaint + failure.Message);
            return null;
        }
    }
}
