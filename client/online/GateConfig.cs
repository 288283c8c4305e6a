using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Where the online service is, and who asks it.</summary>
public static class GateConfig
{
    /// <summary>The setting that holds the service's address.</summary>
    public const string AddressKey = "gate.address";

    /// <summary>The secret that holds the tester's code; older games kept a setting of this name.</summary>
    public const string CodeKey = "gate.code";

    /// <summary>Counts the silence of the service, or of the way to it. The player reads that it can't be reached, and may ask again.</summary>
    public const int TimeoutSeconds = 10;

    /// <summary>The setting that holds the first service's address. What it has given the player is kept under plain names.</summary>
    const string FirstKey = "gate.first";

    static string? address;

    /// <summary>The service's address: scheme and host, nothing after it. Empty when this edition has none.</summary>
    public static string BaseUrl
    {
        get => Given is var given && SafeAddress.Allows(given) ? given : "";
        set => address = Clean(value);
    }

    public static bool HasService => BaseUrl.Length > 0;

    /// <summary>What tells the player why there is no service.</summary>
    public static string NoServiceKey => Given.Length > 0 ? "mp.needs_https" : "mp.no_service";

    public static string Version { get; } = typeof(GateConfig).Assembly.GetName().Version?.ToString() ?? "";

    public static string DisplayVersion => Display(Version);

    /// <summary>The code that the player was given as a tester; empty for everyone else.</summary>
    public static string TesterCode
    {
        get
        {
            var own = Own(CodeKey);
            if (own == CodeKey && App.Preferences.Has(CodeKey)) TesterCode = App.Preferences.GetText(CodeKey);
            return App.Secrets.Get(own) ?? "";
        }
        set
        {
            var own = Own(CodeKey);
            App.Secrets.Set(own, value.Length > 0 ? value : null);
            App.Preferences.Remove(own);
            App.Preferences.Save();
        }
    }

    static string Given => address ?? Clean(App.Preferences.GetText(AddressKey));

    /// <summary>Uses this service from now on. What another one has given the player waits until she comes back to it.</summary>
    public static void Choose(string address)
    {
        Own("");
        App.Preferences.Set(AddressKey, address);
    }

    /// <summary>The name under which something is kept that only the present service may see.</summary>
    public static string Own(string key)
    {
        if (Given is not { Length: > 0 } present) return key;
        if (!App.Preferences.Has(FirstKey)) App.Preferences.Set(FirstKey, present);
        return App.Preferences.GetText(FirstKey) == present ? key : $"{key}@{present}";
    }

    /// <summary>The first three parts are the version; a fourth only numbers builds.</summary>
    public static string Display(string? version)
    {
        var trimmed = (version ?? "").Trim();
        var parts = trimmed.Split('.');
        return parts.Length < 4 ? trimmed : string.Join('.', parts.Take(3));
    }

    /// <summary>The same service, as its lines for matches are reached.</summary>
    internal static string LineAddress(string path) =>
        BaseUrl.Replace("https://", "wss://", StringComparison.Ordinal).Replace("http://", "ws://", StringComparison.Ordinal) + path;

    /// <summary>Scheme, host and port of a web address; nothing for anything else.</summary>
    static string Clean(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return "";
        if (Uri.TryCreate(text.Trim(), UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp))
            return uri.GetLeftPart(UriPartial.Authority);
        Log.Warning($"[Gate] \"{text}\" is no address of an online service; it begins with https://");
        return "";
    }
}
