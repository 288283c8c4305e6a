using System.Net.NetworkInformation;
using System.Security.Cryptography;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTCG.Desktop;

/// <summary>Gives the game what it needs of this machine, and runs it.</summary>
public sealed class Launcher
{
    const int Refused = 1;
    const int Misuse = 2;

    readonly CommandLine asked;
    readonly IReadOnlyList<StartHook> hooks;
    readonly Services services;

    Launcher(CommandLine asked, IReadOnlyList<StartHook> hooks, Folders folders)
    {
        (this.asked, this.hooks) = (asked, hooks);
        var device = Device.Present();
        services = new Services
        {
            Preferences = new Preferences(Path.Combine(folders.Data, "settings.json")),
            Folders = folders,
            Secrets = new ProtectedSecrets(folders.Data, device.Id),
            HasNetwork = NetworkInterface.GetIsNetworkAvailable,
            Device = device,
        };
    }

    /// <summary>Somebody may be sitting there, even if the window can't be opened.</summary>
    static bool HasDisplay => !OperatingSystem.IsLinux()
        || new[] { "DISPLAY", "WAYLAND_DISPLAY" }.Any(static name => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(name)));

    /// <summary>Does what the command line asks, and returns the program's exit code.</summary>
    public static int Run(IReadOnlyList<string> words, IReadOnlyList<StartHook> hooks)
    {
        CommandLine asked;
        try
        {
            asked = CommandLine.Read(words);
        }
        catch (ArgumentException mistake)
        {
            Console.Error.WriteLine($"{mistake.Message}\n\n{CommandLine.Help}");
            return Misuse;
        }

        // Where its crypto library is missing, .NET ends the program at the first hash, saying so: better now than in mid-match.
        _ = SHA256.HashData([]);
        Log.Written += line =>
        {
            if (line.Level > LogLevel.Info) Print(line);
        };
        (MobileUi.Force, WebDemo.Force) = (asked.Edition == "phone", asked.Edition == "web");
        var faults = asked is { Shot: null, Check: null } ? null : new Faults();
        var usual = Folders.For("VeskaTCG");
        var folders = usual with { Data = asked.Data ?? usual.Data };
        if (!MakeFolder(folders.Data)) return Misuse;
        using var hold = FolderLock.Take(folders.Data);
        var launcher = new Launcher(asked, asked.Check == "start" ? [.. hooks, new(StartPhase.AfterScene, FirstStartCheck.Boot)] : hooks, folders);
        // Two games on one folder would write over each other's decks.
        if (hold is null) return launcher.Refuse("start.in_use", $"{folders.Data}\nA second game needs a folder of its own: --data DIR");
        var code = asked.Shot is { } file ? launcher.Draw(file) : asked.Check == "match" ? launcher.PlayUnattended() : launcher.Play();
        return code == 0 && faults is not null ? faults.Report() : code;
    }

    static void Print(LogLine line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // The terminal has been closed, and the game goes on without it.
        }
    }

    static bool MakeFolder(string path)
    {
        try
        {
            Directory.CreateDirectory(path);
            return true;
        }
        catch (Exception refusal) when (SafeFile.IsRefusal(refusal))
        {
            Console.Error.WriteLine($"The folder {path} can't be made: {refusal.Message}");
            return false;
        }
    }

    /// <summary>Says why the game can't start: to the player in her language, and on the console with what helps to mend it.</summary>
    int Refuse(string reason, string detail)
    {
        App.Begin(services);
        StreamingFiles.Capture();
        StartHooks.SpeakTheSystemsLanguage();
        var text = Loc.T(reason);
        Console.Error.WriteLine($"{text}\n{detail}");
        if (asked is { Shot: null, Check: null }) MessageBox.Show(Branding.DisplayName, text);
        return Refused;
    }

    int Draw(string file)
    {
        var (width, height) = asked.Size ?? (1920, 1080);
        if (!MakeFolder(Path.GetDirectoryName(file)!) || !Begin(services with { Screen = new(width, height) })) return Misuse;
        // The options have just given the screen the size of the player's window.
        App.Screen.Resize(width, height);
        File.WriteAllBytes(file, Renderer.CaptureSettled().ToPng());
        return 0;
    }

    int Play()
    {
        try
        {
            using var window = new SdlWindow(Branding.DisplayName, 1600, 900);
            var begun = Begin(services with
            {
                Time = new SystemTime(),
                Screen = window.Screen,
                Window = window,
                Clipboard = window,
                Sound = window.Sound,
                Links = window,
            });
            return begun ? window.Run() : Misuse;
        }
        catch (PlatformNotSupportedException reason) when (HasDisplay || asked.Check is not null)
        {
            return Refuse("start.cannot_draw", reason.Message);
        }
        catch (PlatformNotSupportedException reason)
        {
            Console.WriteLine($"{reason.Message}\nSo the computer plays both seats of a match, on a virtual screen.\n");
            return PlayUnattended();
        }
    }

    int PlayUnattended()
    {
        // The player's own history has no place for it.
        var unattended = services.Folders with { Data = Path.Combine(services.Folders.Data, "unattended") };
        Directory.CreateDirectory(unattended.Data);
        App.Begin(services with { Folders = unattended, Screen = new(1920, 1080) });
        VirtualMatch.Play(hooks);
        return 0;
    }

    bool Begin(Services with)
    {
        App.Begin(with);
        if (asked.Server is not null) GateConfig.Choose(asked.Server);
        var first = asked.Scene ?? StartHooks.FirstScene;
        try
        {
            App.Start(hooks, first);
            return true;
        }
        catch (ArgumentException) when (!Scenes.Exists(first))
        {
            Console.Error.WriteLine($"There is no scene \"{first}\".");
            return false;
        }
    }
}
