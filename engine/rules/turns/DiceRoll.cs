using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Engine.Turns;

/// <summary>Who is asked about a die, and who shows it.</summary>
public static class DiceRoll
{
    [ThreadStatic] static bool suppressed;

    public static Func<int, bool>? OfferReroll { get; set; }
    public static IDiceObserver? Observer { get; set; }

    /// <summary>Set while the combat engine rolls: it reports, and lets abilities change the die, itself.</summary>
    public static bool Suppressed
    {
        get => suppressed;
        set => suppressed = value;
    }

    public static void Report(int value, int natural) => Observer?.Rolled(value, natural);
}
