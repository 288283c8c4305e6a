using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Sees whether this machine lets the game start the script of an update; for whoever packs the game.</summary>
public static class RelayProbe
{
    public const string Flag = "-probar-relevo";

    /// <summary>A start hook, before the first scene: with its switch, the game only writes "ok" into a file and ends.</summary>
    public static void Run()
    {
        var words = Environment.GetCommandLineArgs();
        var place = Array.IndexOf(words, Flag);
        if (place < 0) return;
        if (words.ElementAtOrDefault(place + 1) is not { } path) Log.Error($"[Relevo] {Flag} necesita la ruta del archivo a escribir.");
        else if (NativeLaunch.Start(UpdatePlan.PowerShellPath, Arguments(path)) is { } problem)
            Log.Error("[Relevo] No arranco: " + problem);
        else Log.Info("[Relevo] PowerShell arrancado.");
        App.Quit();
    }

    internal static string Arguments(string path) => UpdatePlan.Arguments($"Set-Content -LiteralPath {UpdatePlan.Quote(path)} -Value ok");
}
