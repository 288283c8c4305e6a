using VeskaTcg.Platform;

namespace VeskaTCG.Qa;

/// <summary>Keeps a copy of everything the tester has found where it is easy to hand on.</summary>
public static class QaExport
{
    const string ReporterKey = "qa.reporter";

    /// <summary>The tester's name. Every report bears it.</summary>
    public static string Reporter
    {
        get => App.Preferences.GetText(ReporterKey);
        set
        {
            App.Preferences.Set(ReporterKey, value ?? "");
            App.Preferences.Save();
        }
    }

    /// <summary>Where the copy lies: on the desktop; without one in the folder of the game.</summary>
    public static string Destination { get => field ?? Usual(); set; }

    /// <summary>Writes the copy, and returns its path; none when that failed.</summary>
    /// <param name="message">The file's name, or what went wrong.</param>
    /// <param name="reveal">Also shows the folder.</param>
    public static string? Export(out string message, bool reveal = false)
    {
        try
        {
            message = FileNameFor(Reporter);
            var path = Path.Combine(Destination, message);
            Directory.CreateDirectory(Destination);
            QaFeedback.WriteCopy(path, Reporter);
            if (reveal) App.OpenFolder(Destination);
            Log.Info("[QA] Informe en " + path);
            return path;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            message = "No se pudo escribir el informe: " + failure.Message;
            Log.Error("[QA] " + message);
            return null;
        }
    }

    static string Usual()
    {
        var desktop = Environment.GetFolderPath(Environment.SpecialFolder.DesktopDirectory, Environment.SpecialFolderOption.DoNotVerify);
        return Directory.Exists(desktop) ? desktop : Path.GetDirectoryName(Path.TrimEndingDirectorySeparator(App.Folders.Content)) ?? App.Folders.Data;
    }

    internal static string FileNameFor(string reporter)
    {
        var forbidden = Path.GetInvalidFileNameChars();
        var name = string.IsNullOrWhiteSpace(reporter) ? "anonimo" : reporter.Trim();
        return $"TCGVeska-pruebas-{string.Concat(name.Select(c => forbidden.Contains(c) ? '-' : c))}.json";
    }
}
