/*
 * Sums up a player's zones as counts plus one fingerprint, and turns two such snapshots into a
 * short text. Take one with Of before the effect and one after, then pass them to Describe in that
 * order, since the signs depend on it. The fingerprint counts only when all the counts are equal.
 */
using System.Globalization;
using VeskaTCG.Localization;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// What an effect changed, in a few words for the game log.
public sealed partial class EffectRuntime
{
    /// <summary>How many cards a player has in each place. The fingerprint tells whether they are the same cards.</summary>
    public readonly record struct Snapshot(
        int Hand, int Deck, int Archive, int CheerDeck, int VeskaPower, int Life, int Attached, long Fingerprint)
    {
        /// <summary>
        /// The weights make a card's place matter: moving id 4 from deck to hand adds 31 * 4 - 4 =
        /// 120. Cheer deck, life and attached cards enter by count alone.
        /// </summary>
        public static Snapshot Of(Player player) => new(
            player.Hand.Count, player.Deck.Count, player.Archive.Count, player.CheerDeck.Count, player.VeskaPower.Count, player.Life.Count,
            player.Stage.All().Sum(stack => stack.Attached.Count),
            31 * Ids(player.Hand) + 7 * Ids(player.VeskaPower) + 3 * Ids(player.Archive) + Ids(player.Deck));

        /// <summary>
        /// A sum ignores order, so a shuffle leaves it unchanged. The cast makes the addition run
        /// in long.
        /// </summary>
        static long Ids(Zone<CardInstance> zone) => zone.Cards.Sum(card => (long)card.InstanceId);
    }

    /// <summary>"hand +2, deck -2"; empty when nothing changed.</summary>
    public static string Describe(Snapshot before, Snapshot after)
    {
        var parts = new List<string>();
        Diff(parts, Word("hand"), before.Hand, after.Hand);
        Diff(parts, Word("deck"), before.Deck, after.Deck);
        Diff(parts, Word("archive"), before.Archive, after.Archive);
        Diff(parts, Word("cheer_deck"), before.CheerDeck, after.CheerDeck);
        Diff(parts, Word("veska_power"), before.VeskaPower, after.VeskaPower);
        Diff(parts, Word("life"), before.Life, after.Life);
        Diff(parts, Word("attached"), before.Attached, after.Attached);
        if (parts.Count > 0) return string.Join(", ", parts);
        // Equal counts can hide an exchange, such as one card out of the hand and another in; the
        // fingerprint reveals it.
        return before.Fingerprint == after.Fingerprint ? "" : Word("swapped");
    }

    public static void Diff(List<string> parts, string name, int before, int after)
    {
        // From 5 to 7 gives "+2", from 5 to 3 gives "-2"; equal counts add nothing.
        if (after != before) parts.Add($"{name} {(after - before).ToString("+0;-0", CultureInfo.InvariantCulture)}");
    }

    static string Word(string key) => Loc.T("log.z_" + key);
}
