using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

public sealed class StateMementoTests
{
    readonly MatchTable table = new();

    /// <summary>A member, an attached card, a hand card and a cheer of each printing there is, on as many tables as it takes.</summary>
    [Fact]
    public void Whatever_lies_on_the_table_comes_back()
    {
        var numbers = CardCatalog.All.Select(card => card.CardNumber!).Distinct().ToList();
        Assert.True(numbers.Count > 1000);
        foreach (var dealt in numbers.Chunk(120))
        {
            var state = new MatchTable().State;
            Deal(state, dealt);
            var (hash, draws) = (StateHash.Compute(state), StateMemento.Capture(state));
            for (var attempt = 0; attempt < 2; attempt++)
            {
                Scramble(state, attempt);
                Assert.NotEqual(hash, StateHash.Compute(state));
                draws.Restore();
                Assert.Equal(hash, StateHash.Compute(state));
            }
        }
        Assert.DoesNotContain(Log.Lines, line => line.Text.StartsWith("[StateMemento]", StringComparison.Ordinal));
    }

    [Fact]
    public void A_card_that_comes_back_is_the_same_card_with_what_it_counted_as()
    {
        var member = table.Local.Stage.Center!;
        var cheer = MatchTable.Card(MatchTable.Cheer, table.Local);
        cheer.RegardedCheerColor = CardColor.Red;
        cheer.AdditionalCheerColors.Add(CardColor.Blue);
        member.Attached.Add(cheer);
        var before = StateMemento.Capture(table.State);

        member.Attached.Remove(cheer);
        table.Local.Archive.PlaceOnTop(cheer);
        before.Restore();

        Assert.Same(cheer, Assert.Single(member.Attached));
        Assert.Equal((CardColor.Red, true), (cheer.RegardedCheerColor, cheer.AdditionalCheerColors.Contains(CardColor.Blue)));
        Assert.Empty(table.Local.Archive.Cards);
    }

    [Fact]
    public void The_dice_fall_again_as_they_fell()
    {
        var before = StateMemento.Capture(table.State);
        var first = Roll();
        before.Restore();
        Assert.Equal(first, Roll());
        before.Restore();
        Assert.Equal(first, Roll());
        Assert.Equal(first.Count, ((DiceRandom)table.State.Rng).Transcript.Count);

        List<int> Roll() => [.. Enumerable.Range(0, 100).Select(_ => table.State.Rng.Next(1000))];
    }

    static void Deal(GameState state, IEnumerable<string> numbers)
    {
        var next = 0;
        foreach (var number in numbers)
        {
            var owner = next % 2 == 0 ? state.Player1 : state.Player2;
            var card = MatchTable.Card(number, owner);
            if (card.Definition.CardType == CardType.OshiVeskamem) owner.Oshi = card;
            else if (card.Definition.CardType == CardType.Veskamem) owner.Stage.Back.Add(new(card));
            else if (card.Definition.CardType == CardType.Cheer || next % 3 == 0) owner.Stage.Center!.Attached.Add(card);
            else owner.Hand.PlaceOnTop(card);
            next++;
        }
    }

    static void Scramble(GameState state, int seed)
    {
        foreach (var player in new[] { state.Player1, state.Player2 })
        {
            foreach (var stack in player.Stage.All().ToList())
            {
                stack.DamageTaken += 10 + seed;
                stack.Resting = !stack.Resting;
                stack.Attached.Clear();
            }
            player.Stage.Back.Reverse();
            player.Stage.Center = null;
            player.Hand.Cards.Clear();
            player.Deck.Cards.Sort((one, other) => state.Rng.Next(3) - 1 == 0 ? 0 : other.InstanceId - one.InstanceId);
            player.UsedOncePerGame.Add("anything");
            player.LifeDamage++;
        }
        state.AbilityUsageCounts[(seed, "key")] = 1;
        state.TurnNumber++;
    }
}
