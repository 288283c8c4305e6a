namespace VeskaTcg.Platform;

/// <summary>What the program gets from the machine. Each works without a window unless another one is given.</summary>
public sealed record Services
{
    public ITimeSource Time { get; init; } = new FrameTime();
    public Screen Screen { get; init; } = new();
    public IWindow Window { get; init; } = new NoWindow();
    public IPreferences Preferences { get; init; } = new Preferences();
    public ISecrets Secrets { get; init; } = new MemorySecrets();
    public Folders Folders { get; init; } = new(Path.Combine(Path.GetTempPath(), "VeskaTCG"), Path.Combine(AppContext.BaseDirectory, "content"));
    public IClipboard Clipboard { get; init; } = new MemoryClipboard();
    public ILinkOpener Links { get; init; } = new LinkRecorder();
    public ISoundDevice Sound { get; init; } = new SilentDevice();

    /// <summary>Only a phone has one.</summary>
    public IPackageInstaller? Installer { get; init; }

    /// <summary>Whether the machine has a network at all.</summary>
    public Func<bool> HasNetwork { get; init; } = () => true;

    public Device Device { get; init; } = Device.Unknown;
}
