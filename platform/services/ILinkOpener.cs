namespace VeskaTcg.Platform;

/// <summary>Hands an address to the system's web browser or file viewer. The address has been checked; no command line may be built from it.</summary>
public interface ILinkOpener
{
    bool Open(Uri address);
}
