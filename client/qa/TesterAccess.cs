using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTCG.Qa;

/// <summary>Whether the person at this device tests the game. A code from the online service grants it.</summary>
public static class TesterAccess
{
    const string Key = "gate.tester";

    static bool? cached;

    /// <summary>Raised when the right is given or taken.</summary>
    public static event Action? Changed;

    public static bool Granted => cached ??= App.Preferences.GetInt(GateConfig.Own(Key)) == 1;

    public static void Set(bool value)
    {
        var before = Granted;
        cached = value;
        App.Preferences.Set(GateConfig.Own(Key), value ? 1 : 0);
        App.Preferences.Save();
        if (value != before) Changed?.Invoke();
    }

    /// <summary>This device is a player's again.</summary>
    public static void Forget()
    {
        GateConfig.TesterCode = "";
        Set(false);
    }

    /// <summary>Looks at the settings anew.</summary>
    public static void Reload() => cached = null;
}
