namespace VeskaTCG.Online;

/// <summary>Where the game may send secrets and fetch files: nobody on the way can read or change them.</summary>
public static class SafeAddress
{
    /// <summary>https anywhere; plain http only within this machine.</summary>
    public static bool Allows(Uri? address) =>
        address is { IsAbsoluteUri: true } && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);

    public static bool Allows(string? address) => Uri.TryCreate(address?.Trim(), UriKind.Absolute, out var uri) && Allows(uri);
}
