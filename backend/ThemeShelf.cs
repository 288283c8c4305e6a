using VeskaTcg.Platform;
using VeskaTcg.Tools.CardPress.Themes;

namespace VeskaTcg.Backend;

/// <summary>The talents' themes, for anybody to download. They are drawn once, into the data folder, while the service is already at work.</summary>
sealed class ThemeShelf
{
    const int Schema = 1;

    /// <summary>Each kind of device asks under its own name; the packs suit them all.</summary>
    static readonly string[] Platforms = ["StandaloneWindows64", "Android", "WebGL"];

    readonly string folder;
    readonly Lazy<Task<IReadOnlyList<PrintedTheme>?>> stock;

    ThemeShelf(Settings settings, CancellationToken stopping)
    {
        folder = Path.GetFullPath(Path.Combine(settings.Data, "themes"));
        stock = new(() => Task.Factory.StartNew(() => Print(settings.Content, stopping), TaskCreationOptions.LongRunning));
    }

    public static void AddTo(WebApplication app, Settings settings)
    {
        var shelf = new ThemeShelf(settings, app.Lifetime.ApplicationStopping);
        if (settings.DrawsThemesAhead) app.Lifetime.ApplicationStarted.Register(() => _ = shelf.stock.Value);
        app.MapGet("/themes/{platform}/{file}", shelf.Answer);
    }

    /// <summary>Waits for all packs: a game deletes the themes that a catalogue doesn't list.</summary>
    async Task<IResult> Answer(string platform, string file)
    {
        if (!Platforms.Contains(platform)) return Results.NotFound();
        if (await stock.Value is not { } themes) return Results.StatusCode(StatusCodes.Status503ServiceUnavailable);
        if (file == "catalog.json")
            return Results.Json(new { schema = Schema, platform, themes = themes.Select(static theme => new { key = theme.Key, file = theme.File, sha256 = theme.Sha256, bytes = theme.Bytes }) });
        return themes.FirstOrDefault(theme => theme.File == file) is { } pack ? Results.File(Path.Combine(folder, pack.File)) : Results.NotFound();
    }

    IReadOnlyList<PrintedTheme>? Print(string content, CancellationToken stopping)
    {
        try
        {
            return ThemePress.Print(content, folder, stopping);
        }
        catch (OperationCanceledException)
        {
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException or AggregateException)
        {
            Log.Error($"[Themes] No themes are offered, because they could not be drawn into {folder}: {failure.GetBaseException().Message}");
            return null;
        }
    }
}
