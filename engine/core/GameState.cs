/*
 * Holds the state that the rules of one match work on: players, turn, phase, result, waiting
 * triggers and events, and the random source. Questions such as whose turn it is or whether the
 * match is over are answered from the stored fields at each read, so changing TurnPlayerIndex or
 * Result is enough.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Engine.Core;

/// <summary>The whole state of one match.</summary>
public sealed partial class GameState
{
    public Player Player1 { get; set; } = null!;
    public Player Player2 { get; set; } = null!;
    public Zone<CardInstance> ResolutionZone { get; } = new(isPublic: true, orderControlled: true);

    /// <summary>0 for <see cref="Player1"/>; any other value for <see cref="Player2"/>.</summary>
    public int TurnPlayerIndex { get; set; }
    public int FirstPlayerIndex { get; set; }
    public int TurnNumber { get; set; } = 1;
    public int? ExtraTurnPlayerIndex { get; set; }
    public Phase CurrentPhase { get; set; }
    public GameResult Result { get; set; }
    public List<PendingTrigger> PendingTriggers { get; } = [];
    public List<GameEvent> QueuedEvents { get; } = [];
    public int DiceRollsAtTurnStart { get; set; }
    /// <summary>
    /// DiceRandom writes this when a die is drawn while an ability's source is known. A card keeps
    /// just its latest turn.
    /// </summary>
    public Dictionary<CardInstance, int> DieRolledOnTurn { get; } = [];
    public SubtractiveRandom Rng { get; set; } = new DiceRandom();

    public Player TurnPlayer => TurnPlayerIndex != 0 ? Player2 : Player1;
    public Player NonTurnPlayer => TurnPlayerIndex != 0 ? Player1 : Player2;
    public Player FirstPlayer => FirstPlayerIndex != 0 ? Player2 : Player1;
    public bool IsFirstTurnOfFirstPlayer => TurnNumber == 1;
    public bool IsOver => Result != GameResult.Ongoing;
    /// <summary>
    /// Rolls runs on through the match, so 7 rolls with 5 at the start of the turn give 2.
    /// DiceRollsAtTurnStart must be set anew for each turn; another kind of random source gives 0.
    /// </summary>
    public int DiceRolledThisTurn => Rng is DiceRandom dice ? dice.Rolls - DiceRollsAtTurnStart : 0;

    public Player Opponent(Player player) => player == Player1 ? Player2 : Player1;
    public bool WentSecond(Player player) => player != FirstPlayer;
    public bool IsFirstTurnOfSecondPlayer(Player player) => player != FirstPlayer && TurnNumber == 2;

    /// <summary>The player lost a member in the opponent's turn right before this one.</summary>
    public bool WasDownedLastTurn(Player player) => player.LastDownedOnOpponentTurn > 0 && player.LastDownedOnOpponentTurn == TurnNumber - 1;

    public bool DieRolledThisTurnBy(Player player, string name) =>
        DieRolledOnTurn.Any(roll => roll.Value == TurnNumber && roll.Key.Owner == player && CardNames.Is(roll.Key.Definition, name));
}
