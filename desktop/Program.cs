using System.Net.NetworkInformation;
using VeskaTcg.Platform;
using VeskaTCG.Desktop;
using VeskaTCG.Online;
using VeskaTCG.Settings;

CommandLine asked;
try
{
    asked = CommandLine.Read(args);
}
catch (ArgumentException mistake)
{
    Console.Error.WriteLine($"{mistake.Message}\n\n{CommandLine.Help}");
    return 2;
}

Log.Written += line =>
{
    if (line.Level > LogLevel.Info) Console.Error.WriteLine(line);
};
var usual = Folders.For("VeskaTCG");
var folders = new Folders(asked.Data ?? usual.Data, ContentFolder() ?? usual.Content);
Directory.CreateDirectory(folders.Data);
var device = Device.Present();
var services = new Services
{
    Preferences = new Preferences(Path.Combine(folders.Data, "settings.json")),
    Folders = folders,
    Secrets = new ProtectedSecrets(folders.Data, device.Id),
    HasNetwork = NetworkInterface.GetIsNetworkAvailable,
    Device = device,
};

if (asked.Shot is not null)
{
    var (width, height) = asked.Size ?? (1920, 1080);
    if (!Begin(services with { Screen = new(width, height) })) return 2;
    // The options have just given the screen the size of the player's window.
    App.Screen.Resize(width, height);
    Directory.CreateDirectory(Path.GetDirectoryName(asked.Shot)!);
    File.WriteAllBytes(asked.Shot, Renderer.CaptureSettled().ToPng());
    return 0;
}

try
{
    using var window = new SdlWindow("VeskaTCG", 1600, 900);
    var begun = Begin(services with
    {
        Time = new SystemTime(),
        Screen = window.Screen,
        Window = window,
        Clipboard = window,
        Sound = window.Sound,
        Links = window,
    });
    return begun ? window.Run() : 2;
}
catch (PlatformNotSupportedException reason)
{
    Console.WriteLine($"{reason.Message}\nSo the computer plays both seats of a match, on a virtual screen.\n");
    // The player's own history has no place for it.
    var unattended = new Folders(Path.Combine(folders.Data, "unattended"), folders.Content);
    Directory.CreateDirectory(unattended.Data);
    App.Begin(services with { Folders = unattended, Screen = new(1920, 1080) });
    VirtualMatch.Play();
    return 0;
}

bool Begin(Services with)
{
    App.Begin(with);
    (MobileUi.Force, WebDemo.Force) = (asked.Edition == "phone", asked.Edition == "web");
    if (asked.Server is not null) App.Preferences.Set(GateConfig.AddressKey, asked.Server);
    var first = asked.Scene ?? StartHooks.FirstScene;
    try
    {
        App.Start(StartHooks.All, first);
        return true;
    }
    catch (ArgumentException) when (!Scenes.Exists(first))
    {
        Console.Error.WriteLine($"There is no scene \"{first}\".");
        return false;
    }
}

// In the source tree the content lies beside the projects and need not be copied with every build.
static string? ContentFolder()
{
    for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        if (Directory.Exists(Path.Combine(folder.FullName, "content")))
            return Path.Combine(folder.FullName, "content");
    return null;
}
