namespace VeskaTcg.Platform;

/// <summary>Opens nothing and remembers what should have been opened.</summary>
public sealed class LinkRecorder : ILinkOpener
{
    public List<Uri> Opened { get; } = [];

    public bool Open(Uri address)
    {
        Opened.Add(address);
        return true;
    }
}
