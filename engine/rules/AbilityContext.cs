using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Which ability resolves right now on this thread, for which card, in which match.</summary>
public static class AbilityContext
{
    [ThreadStatic] static CardInstance? currentSource;
    [ThreadStatic] static GameState? currentState;
    [ThreadStatic] static string? currentAbility;
    [ThreadStatic] static Stack<string?>? previousAbilities;

    public static CardInstance? CurrentSource => currentSource;
    public static GameState? CurrentState => currentState;
    public static string? CurrentAbility => currentAbility;

    public static Action<CardInstance?, string?, VeskamemStack, int, string>? DamageObserved { get; set; }
    public static Action<CardInstance?, string>? Skipped { get; set; }
    public static Action<CardInstance?, GameState?>? Opened { get; set; }
    public static Action<CardInstance?, GameState?>? Closed { get; set; }

    /// <summary>Returns what to hand to <see cref="Exit"/>, which must be called even when the ability fails.</summary>
    public static (CardInstance? Source, GameState? State) Enter(CardInstance? source, GameState? state, string? ability)
    {
        var previous = (currentSource, currentState);
        currentSource = source;
        currentState = state;
        (previousAbilities ??= new()).Push(currentAbility);
        currentAbility = ability;
        Opened?.Invoke(source, state);
        return previous;
    }

    public static void Exit((CardInstance? Source, GameState? State) previous)
    {
        if (currentState is not null) Closed?.Invoke(currentSource, currentState);
        (currentSource, currentState) = previous;
        currentAbility = previousAbilities is { Count: > 0 } names ? names.Pop() : null;
    }

    /// <summary>An effect that had stopped at a question goes on until the handle is disposed. Nobody is told that it began anew.</summary>
    public static IDisposable Resume(CardInstance? source, GameState? state, string? ability) => new Resumption(source, state, ability);

    /// <summary>An optional step could not happen; the reason goes to the game log.</summary>
    public static void Skip(string reason) => Skipped?.Invoke(currentSource, reason);

    public static void TraceDamage(CardInstance? source, string? ability, VeskamemStack target, int amount, string kind) =>
        DamageObserved?.Invoke(source, ability, target, amount, kind);

    sealed class Resumption : IDisposable
    {
        readonly (CardInstance? Source, GameState? State, string? Ability) previous = (currentSource, currentState, currentAbility);

        public Resumption(CardInstance? source, GameState? state, string? ability) =>
            (currentSource, currentState, currentAbility) = (source, state, ability);

        public void Dispose() => (currentSource, currentState, currentAbility) = previous;
    }
}
