/*
 * Holds the cards of one side and the marks that rules leave on it. Other code sets most marks
 * directly, and two methods here clear them: ResetPerTurnFlags must run when this player's turn
 * begins, ResetPerformancePhaseFlags when the performance step does. Both also reach into the
 * members on the stage. Marks that neither method touches last until something overwrites them,
 * and StateHash writes part of this state into the text that devices compare.
 */
using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Engine.Core;

/// <summary>One side of a match: its cards, and what it has done this turn and this game.</summary>
public sealed class Player
{
    public string? Name { get; set; }
    public CardInstance Oshi { get; set; } = null!;
    public StageZones Stage { get; } = new();
    public Zone<CardInstance> Life { get; } = new(isPublic: false, orderControlled: true);
    public Zone<CardInstance> Deck { get; } = new(isPublic: false, orderControlled: true);
    public Zone<CardInstance> CheerDeck { get; } = new(isPublic: false, orderControlled: true);
    public Zone<CardInstance> Hand { get; } = new(isPublic: false, orderControlled: false);
    public Zone<CardInstance> Archive { get; } = new(isPublic: true, orderControlled: false);
    public Zone<CardInstance> VeskaPower { get; } = new(isPublic: false, orderControlled: true);
    public int RedrawCount { get; set; }

    /// <summary>Life cards still to be lost; rules processing takes them one at a time.</summary>
    public int LifeDamage { get; set; }
    public bool OshiSkillUsedThisTurn { get; set; }
    public bool SpOshiSkillUsedThisGame { get; set; }
    /// <summary>
    /// No reset here empties this set, unlike EffectsUsedThisTurn, so an entry put in stays in.
    /// </summary>
    public HashSet<string> UsedOncePerGame { get; } = [];
    public bool CollabUsedThisTurn { get; set; }
    public bool BatonPassUsedThisTurn { get; set; }
    public int LimitedSupportsThisTurn { get; set; }
    /// <summary>
    /// Starts at 1 and returns to 1 with each ResetPerTurnFlags, so a raised allowance holds only
    /// until this player's next turn begins.
    /// </summary>
    public int LimitedAllowanceThisTurn { get; set; } = 1;
    public HashSet<string> NoRestInResetNames { get; } = [];
    /// <summary>
    /// Waits here until ResetPerTurnFlags moves it to PositionsLockedThisTurn; setting it has no
    /// effect on the flag for the current turn.
    /// </summary>
    public bool PositionsLockedNextTurn { get; set; }
    public bool PositionsLockedThisTurn { get; set; }
    /// <summary>
    /// ResetPerTurnFlags leaves this number alone, so an old value is still here in later turns.
    /// </summary>
    public int DieFacesAreFiveOnTurn { get; set; }
    public int RepeatArtsOnTurn { get; set; }
    public string? RepeatArtsName { get; set; }
    public List<string> SupportNamesUsedThisTurn { get; } = [];
    public List<CardDefinition> SupportsPlayedThisTurn { get; } = [];
    public int SpOshiSkillUsedOnTurn { get; set; }
    public int LastDownedOnTurn { get; set; }
    public int LastDownedOnOpponentTurn { get; set; }
    public int LastKelViranDownedOnOpponentTurn { get; set; }
    /// <summary>The last downing that the oshi has taken note of, for a skill that makes up for it later.</summary>
    public GameEvent? DowningRemembered { get; set; }
    public int SupportsUsedThisTurn { get; set; }
    public int CheersArchivedFromStageThisTurn { get; set; }
    public int MemberReturnedToDeckThisTurn { get; set; }
    public int DeckCardsArchivedThisTurn { get; set; }
    public bool DoubleZelvantoDiceThisTurn { get; set; }
    public int ArtsUsedThisTurn { get; set; }
    public int MembersDownedDuringLastOpponentTurn { get; set; }
    /// <summary>
    /// Counts up between two turns of this player; ResetPerTurnFlags then hands the total to
    /// MembersDownedDuringLastOpponentTurn.
    /// </summary>
    public int MembersDownedDuringThisOpponentTurn { get; set; }
    public bool BloomedFromArchiveThisTurn { get; set; }
    public int VarvonelDamageReductionTurn { get; set; }
    public int VarvonelDamageReductionAmount { get; set; }
    public CardInstance? VarvonelDamageReductionSource { get; set; }
    public string? VarvonelDamageReductionAbility { get; set; }
    public HashSet<string> EffectsUsedThisTurn { get; } = [];

    /// <summary>
    /// With the usual allowance of 1, a count of 0 gives true and a count of 1 gives false; an
    /// allowance of 2 lets a second one through.
    /// </summary>
    public bool CanUseAnotherLimited => LimitedSupportsThisTurn < LimitedAllowanceThisTurn;

    public bool LimitedSupportUsedThisTurn
    {
        get => LimitedSupportsThisTurn > 0;
        // Setting true lifts a count of 0 to 1 but keeps a count of 2, so no use is forgotten.
        // Setting false drops the whole count to 0.
        set => LimitedSupportsThisTurn = value ? Math.Max(1, LimitedSupportsThisTurn) : 0;
    }

    /// <summary>Everything that belongs to this side and lies somewhere: the oshi, the piles, and the stage with what is attached there.</summary>
    public IEnumerable<CardInstance> AllCards()
    {
        // Oshi starts out null despite its type, so a side that is still being set up can be
        // walked too.
        if (Oshi is not null) yield return Oshi;
        // The cards are read while the caller walks them. A caller that moves cards between piles
        // on the way must take a copy first, because changing a list during its walk throws.
        foreach (var pile in new[] { Hand, Deck, CheerDeck, Life, Archive, VeskaPower })
            foreach (var card in pile.Cards) yield return card;
        // Stacked cards come before attached ones, member by member from center to back.
        foreach (var stack in Stage.All())
            foreach (var card in stack.Cards.Concat(stack.Attached)) yield return card;
    }

    /// <summary>The player's own turn begins.</summary>
    public void ResetPerTurnFlags()
    {
        OshiSkillUsedThisTurn = false;
        CollabUsedThisTurn = false;
        BatonPassUsedThisTurn = false;
        LimitedSupportsThisTurn = 0;
        LimitedAllowanceThisTurn = 1;
        CheersArchivedFromStageThisTurn = 0;
        MemberReturnedToDeckThisTurn = 0;
        DeckCardsArchivedThisTurn = 0;
        DoubleZelvantoDiceThisTurn = false;
        ArtsUsedThisTurn = 0;
        // Copy first, then clear: with 2 members downed in the opponent's turn, the last count
        // becomes 2 and the running one 0. The other order would lose the 2.
        MembersDownedDuringLastOpponentTurn = MembersDownedDuringThisOpponentTurn;
        MembersDownedDuringThisOpponentTurn = 0;
        BloomedFromArchiveThisTurn = false;
        EffectsUsedThisTurn.Clear();
        SupportNamesUsedThisTurn.Clear();
        SupportsPlayedThisTurn.Clear();
        // The same handover for the lock: set during one turn, it holds from this reset on, and
        // the next reset lifts it unless it was set again.
        PositionsLockedThisTurn = PositionsLockedNextTurn;
        PositionsLockedNextTurn = false;
        SupportsUsedThisTurn = 0;
        foreach (var stack in Stage.All())
        {
            // Only this player's members are touched; the opponent's keep their marks until that
            // side resets.
            stack.BloomedThisTurn = false;
            stack.PlacedOnStageThisTurn = false;
        }
    }

    /// <summary>The player's performance step begins.</summary>
    public void ResetPerformancePhaseFlags()
    {
        foreach (var stack in Stage.All())
        {
            // Flag and names must go together, since VeskamemStack.MayPerform reads both to decide
            // whether another art is allowed.
            stack.PerformedArtsThisPerformancePhase = false;
            stack.ArtNamesThisPerformancePhase.Clear();
        }
    }

    public override string ToString() => Name ?? "(player)";
}
