using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An ability of one card, and of the member who bears or holds that card.</summary>
/// <remarks>It may resolve after its member has left the stage: test <see cref="HostIsOnStage"/> before giving her anything.</remarks>
public abstract partial class CardAbility(CardInstance source, VeskamemStack? host = null) : IAbility
{
    public CardInstance Source { get; } = source;
    public Player Controller => Source.Owner;

    protected VeskamemStack Host => host ?? throw new InvalidOperationException($"{GetType().Name} of {Source} was made without its member.");
    protected bool HostIsOnStage => host is not null && Controller.Stage.All().Contains(host);

    /// <summary>Offers an optional cost or effect, in the words of the English card text.</summary>
    protected bool May(string effect) => CardChoice.Confirm(Source, $"Puedes: {effect}. ¿Usarlo?");

    /// <summary>The text under which a use in this turn is counted; it is part of the match's hash.</summary>
    public static string PerTurnKey(string key, GameState state) => string.Create(CultureInfo.InvariantCulture, $"{key}:turn:{state.TurnNumber}");

    protected bool UsedThisTurn(GameState state, string key) => state.GetUsageCount(Source, PerTurnKey(key, state)) > 0;

    protected void UseThisTurn(GameState state, string key) => state.IncrementUsage(Source, PerTurnKey(key, state));

    /// <summary>Counts the one use of a turn; false when it is gone. Two triggers may have been waiting for it.</summary>
    protected bool UseOnceThisTurn(GameState state, string key)
    {
        if (UsedThisTurn(state, key)) return false;
        UseThisTurn(state, key);
        return true;
    }

    protected bool UsedThisGame(GameState state, string key) => state.GetUsageCount(Source, key) > 0;

    protected void UseThisGame(GameState state, string key) => state.IncrementUsage(Source, key);
}
