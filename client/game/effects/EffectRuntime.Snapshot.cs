using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// What an effect made of a player's cards, in a few words.
public sealed partial class EffectRuntime
{
    /// <summary>Such as "hand +2, deck -2".</summary>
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
        return parts.Count > 0 ? string.Join(", ", parts) : before.Fingerprint == after.Fingerprint ? "" : Word("swapped");
    }

    public static void Diff(List<string> parts, string name, int before, int after)
    {
        if (before != after) parts.Add($"{name} {after - before:+0;-0}");
    }

    /// <summary>How many cards a player has where.</summary>
    /// <param name="Hand">Cards in the hand.</param>
    /// <param name="Deck">Cards in the deck.</param>
    /// <param name="Archive">Cards in the archive.</param>
    /// <param name="CheerDeck">Cards in the cheer deck.</param>
    /// <param name="VeskaPower">Cards in the veska Power.</param>
    /// <param name="Life">Life cards.</param>
    /// <param name="Attached">Cards attached to members.</param>
    /// <param name="Fingerprint">Differs when cards changed places one for one.</param>
    public readonly record struct Snapshot(
        int Hand, int Deck, int Archive, int CheerDeck, int VeskaPower, int Life, int Attached, long Fingerprint)
    {
        public static Snapshot Of(Player player) => new(
            player.Hand.Count, player.Deck.Count, player.Archive.Count, player.CheerDeck.Count, player.VeskaPower.Count, player.Life.Count,
            player.Stage.All().Sum(stack => stack.Attached.Count),
            31 * Ids(player.Hand) + 7 * Ids(player.VeskaPower) + 3 * Ids(player.Archive) + Ids(player.Deck));

        static long Ids(Zone<CardInstance> pile) => pile.Cards.Sum(card => (long)card.InstanceId);
    }
}
