using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Lets the online service know that somebody is here.</summary>
public sealed class PlayerPresence : Component
{
    const string Key = "QRX.Presence.Installation";
    const int IdLength = 32;

    /// <summary>Counts the service's silence; nobody waits for this answer.</summary>
    const double TimeoutSeconds = 8;
    const double BeatSeconds = 30;

    static PlayerPresence? instance;

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (instance.IsAlive() || App.Window is NoWindow || !GateConfig.HasService) return;
        var node = new Node(nameof(PlayerPresence));
        Scenes.Keep(node);
        instance = node.Add<PlayerPresence>();
    }

    protected override void OnStarted() => StartRoutine(Beat());

    static IEnumerator Beat()
    {
        var installation = Installation();
        while (true)
        {
            if (App.HasNetwork && Scenes.Current is not ("Loading" or "Language"))
                yield return ServiceRequest.Post("/v1/presence", new
                {
                    installation,
                    token = AccountStore.Token,
                    code = GateConfig.TesterCode,
                    version = GateConfig.Version,
                    platform = Platform(),
                    machine = MachineId.Current,
                }, TimeoutSeconds, static _ => { });
            yield return Wait.RealSeconds(BeatSeconds);
        }
    }

    internal static string Installation()
    {
        if (App.Preferences.GetText(Key) is { Length: IdLength } kept) return kept;
        var made = Guid.NewGuid().ToString("N");
        App.Preferences.Set(Key, made);
        App.Preferences.Save();
        return made;
    }

    static string Platform() => App.Device.Kind switch
    {
        PlatformKind.Phone => "Android",
        PlatformKind.Web => "WebGLPlayer",
        _ when OperatingSystem.IsWindows() => "WindowsPlayer",
        _ when OperatingSystem.IsMacOS() => "OSXPlayer",
        _ => "LinuxPlayer",
    };
}
