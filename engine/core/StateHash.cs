/*
 * Turns a match into text with fixed order and format, and digests it with SHA-256. Describe
 * writes the header, both players with their zones and members, the cost reductions, the ability
 * counts, the resolution zone and the delayed abilities. Devices must run the same format, since
 * any change to a label or the order changes every hash. State that is not written here cannot
 * make two hashes differ.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Engine.Core;

/// <summary>Writes a whole match as one exact text, so that two devices can tell whether they still agree.</summary>
public static class StateHash
{
    /// <summary>
    /// Used for numbers that may be negative, because the minus sign can depend on the device's
    /// culture.
    /// </summary>
    static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    /// <summary>SHA-256 of the text, in lower-case hexadecimal.</summary>
    public static string Compute(GameState state) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Describe(state))));

    /// <summary>
    /// Gives the text before hashing, so two differing states can be compared line by line.
    /// </summary>
    public static string Describe(GameState state)
    {
        var text = new StringBuilder(4096);
        Describe(state, text);
        return text.ToString();
    }

    /// <summary>
    /// Appends to the given builder without clearing it.
    /// </summary>
    public static void Describe(GameState state, StringBuilder text)
    {
        // Turn 3 of player 0, with player 1 first and no extra turn, in the main phase, begins "T3
        // P0 F1 X-1 3". The -1 stands for null.
        text.Append(Invariant, $"T{state.TurnNumber} P{state.TurnPlayerIndex} F{state.FirstPlayerIndex} X{state.ExtraTurnPlayerIndex ?? -1} {(int)state.CurrentPhase} R{(int)state.Result}");
        // Devices that have drawn a different number of times differ here, even while their boards
        // still look alike.
        if (state.Rng is DiceRandom dice) text.Append(Invariant, $" rng{dice.Calls} dice{dice.Rolls}");
        text.Append('\n');
        // Always Player1 before Player2, whoever's turn it is or whichever side is local.
        Player(state.Player1, text);
        Player(state.Player2, text);
        Costs(state, state.Player1, text);
        Costs(state, state.Player2, text);
        // A dictionary promises no order, so the entries are sorted by id and then by key. Ordinal
        // comparison keeps the device's language out of the sorting.
        foreach (var ((id, key), count) in state.AbilityUsageCounts.OrderBy(entry => entry.Key.Id).ThenBy(entry => entry.Key.Key, StringComparer.Ordinal))
            text.Append(Invariant, $"use {id}:{key}={count}\n");
        Zone("res", state.ResolutionZone, text);
        // Written in list order, so the same abilities in another order give another hash.
        foreach (var delayed in state.PersistentTriggers.OfType<IDelayedAbilityState>())
            text.Append("delayed ").Append(delayed.DelayedStateKey).Append('\n');
    }

    static void Player(Player player, StringBuilder text)
    {
        // The name is hashed too, so both devices must hold the same one for each player. A
        // missing oshi is written as 0.
        text.Append(Invariant, $"== {player.Name} oshi {player.Oshi?.InstanceId ?? 0} life-dmg {player.LifeDamage} redraw {player.RedrawCount} flags ");
        text.Append(Invariant, $"{Flag(player.OshiSkillUsedThisTurn)}{Flag(player.SpOshiSkillUsedThisGame)}{Flag(player.CollabUsedThisTurn)}{Flag(player.BatonPassUsedThisTurn)}");
        text.Append(Invariant, $" lim {player.LimitedSupportsThisTurn}/{player.LimitedAllowanceThisTurn} sup {player.SupportsUsedThisTurn}");
        text.Append(Invariant, $" kelviran-down {player.LastKelViranDownedOnOpponentTurn} arts-count {player.ArtsUsedThisTurn}\n");
        Zone("hand", player.Hand, text);
        Zone("deck", player.Deck, text);
        Zone("cheer", player.CheerDeck, text);
        Zone("life", player.Life, text);
        Zone("arch", player.Archive, text);
        Zone("power", player.VeskaPower, text);
        // Empty places are still written, and back members carry their index, so the same member
        // in another place changes the text.
        Stack("C", player.Stage.Center, text);
        Stack("K", player.Stage.Collab, text);
        for (var i = 0; i < player.Stage.Back.Count; i++) Stack(string.Create(Invariant, $"B{i}"), player.Stage.Back[i], text);
    }

    /// <summary>
    /// One character per flag keeps four flags in a row readable: "1010" means the first and third
    /// are set.
    /// </summary>
    static char Flag(bool value) => value ? '1' : '0';

    static void Zone(string label, Zone<CardInstance> zone, StringBuilder text)
    {
        text.Append(label).Append(' ');
        Ids(zone.Cards, text);
        text.Append('\n');
    }

    static void Stack(string slot, VeskamemStack? stack, StringBuilder text)
    {
        text.Append(slot).Append(' ');
        if (stack is null)
        {
            text.Append("-\n");
            return;
        }
        Ids(stack.Cards, text);
        text.Append(" att ");
        Ids(stack.Attached, text);
        text.Append(Invariant, $" dmg {stack.DamageTaken} hp+ {stack.HpBonus}");
        // These words appear only when true, while the numbers around them are written every time.
        if (stack.Resting) text.Append(" rest");
        if (stack.BloomedThisTurn) text.Append(" bloomed");
        if (stack.PlacedOnStageThisTurn) text.Append(" placed");
        if (stack.PerformedArtsThisPerformancePhase) text.Append(" arts");
        text.Append(Invariant, $" lock {stack.RestingLockedUntilTurn}");
        if (stack.SkipNextReset) text.Append(" skip-reset");
        text.Append(Invariant, $" arts-ordinal {stack.LastPerformedArtsOrdinal}\n");
    }

    static void Ids(List<CardInstance> cards, StringBuilder text)
    {
        // Order counts, for the hand as well. Cards 7 and 9 numbered N1 and N2, the second face
        // down, give "7:N1,9:N2d".
        for (var i = 0; i < cards.Count; i++)
        {
            if (i > 0) text.Append(',');
            // Most of the text. Ids are never negative, so that no culture writes them in its own way.
            text.Append(cards[i].InstanceId).Append(':').Append(cards[i].Definition?.CardNumber);
            if (!cards[i].FaceUp) text.Append('d');
        }
    }

    static void Costs(GameState state, Player player, StringBuilder text)
    {
        // The first card names the member, as its id stays the same when she blooms. A member
        // without cards would throw here.
        foreach (var stack in player.Stage.All())
            text.Append(Invariant, $"cost {stack.Cards[0].InstanceId} {state.GetBatonPassReductionUntilEndOfTurn(stack)} {state.GetColorlessReductionUntilEndOfTurn(stack)}\n");
    }
}
