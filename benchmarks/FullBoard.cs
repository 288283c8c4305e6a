/*
 * Builds a fixed match state from the practice set, for the benchmarks that ask the engine about a
 * board. Both players go through the same Fill, so they differ only in name, and the registry is
 * built from the assembly that holds the practice cards.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tests.Engine.Play;

namespace VeskaTcg.Bench;

/// <summary>The most that lies on a table: two stages of six members with cheers, 48 abilities, and every pile in use.</summary>
sealed class FullBoard
{
    static readonly string[] Names = ["Ari", "Bel", "Cia"];

    public FullBoard() => State = new() { Player1 = Fill(new() { Name = "Ana" }), Player2 = Fill(new() { Name = "Ben" }), TurnNumber = 7, Rng = new DiceRandom(1) };

    public GameState State { get; }
    public CardEffectRegistry Registry { get; } = CardEffectRegistry.BuildFromAssemblies(typeof(PracticeSet).Assembly);

    static Player Fill(Player player)
    {
        player.Oshi = Card(player, "practice-oshi");
        for (var i = 0; i < 6; i++)
        {
            // Gives practice-Ari1, practice-Bel2 and practice-Cia3, each twice.
            var member = new VeskamemStack(Card(player, $"practice-{Names[i % 3]}{i % 3 + 1}"));
            member.Attached.Add(Card(player, "practice-red"));
            player.Stage.Back.Add(member);
        }
        (player.Stage.Center, player.Stage.Collab) = (player.Stage.Back[0], player.Stage.Back[1]);
        // The first two now stand at center and collab; left in the back as well, they would be on
        // the stage twice. Four remain there.
        player.Stage.Back.RemoveRange(0, 2);
        // The deck is listed four times among six piles, so of the 44 cards it gets 28, hand and
        // archive 8 each.
        Zone<CardInstance>[] piles = [player.Hand, player.Archive, .. Enumerable.Repeat(player.Deck, 4)];
        for (var i = 0; i < 44; i++) piles[i % piles.Length].PlaceOnTop(Card(player, PracticeSet.Deck[i]));
        // The first five go to life, the other nine to the cheer deck.
        for (var i = 0; i < 14; i++) (i < 5 ? player.Life : player.CheerDeck).PlaceOnTop(Card(player, PracticeSet.CheerDeck[i]));
        return player;
    }

    static CardInstance Card(Player owner, string number) => new() { Definition = PracticeSet.Catalogue[number], Owner = owner };
}
