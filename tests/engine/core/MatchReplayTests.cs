using System.Text.Json;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Core;

public class MatchReplayTests
{
    static MatchReplay Recorded(params int[] turns)
    {
        Player one = new() { Name = "Ana" }, two = new() { Name = "Bea" };
        one.Hand.PlaceOnTop(one.Card("qSD01-003"));
        var state = new GameState { Player1 = one, Player2 = two, Rng = new DiceRandom(3) };
        var replay = new MatchReplay { Catalog = "cat" };
        foreach (var turn in turns)
        {
            state.TurnNumber = turn;
            state.Rng.Next(1, 7);
            var text = StateHash.Describe(state);
            replay.Frames.Add(new()
            {
                Index = replay.Frames.Count,
                Turn = turn,
                RandomCalls = ((DiceRandom)state.Rng).Calls,
                Label = "x",
                Log = ["line"],
                PrivateState = text,
                StateHash = StateHash.Compute(state),
                Views = new[] { ViewPerspective.Seat0, ViewPerspective.Seat1, ViewPerspective.Spectator }
                    .Select(perspective => ReplayView.Capture(new InformationView(state, perspective).Snapshot())).ToList(),
            });
        }
        replay.Random.AddRange(((DiceRandom)state.Rng).Transcript);
        Chain(replay);
        return replay;
    }

    static void Chain(MatchReplay replay)
    {
        var previous = "";
        foreach (var frame in replay.Frames)
        {
            frame.Previous = previous;
            previous = frame.Hash = frame.ComputeHash();
        }
        replay.Seal();
    }

    [Fact]
    public void A_recorded_match_survives_its_file_and_tells_of_damage()
    {
        var replay = JsonSerializer.Deserialize<MatchReplay>(JsonSerializer.Serialize(Recorded(1, 1, 2)))!;
        Assert.Equal("", replay.Validate("cat"));
        Assert.Equal("El catálogo de esta repetición es distinto al instalado.", replay.Validate("other"));
        replay.Frames[1].Label = "y";
        Assert.Equal("Checkpoint alterado: 1", replay.Validate("cat"));
        replay.Frames[1].Hash = replay.Frames[1].ComputeHash();
        Assert.Equal("Registro alterado o sin sellar.", replay.Validate("cat"));
        replay.Seal();
        Assert.Equal("Checkpoint alterado: 2", replay.Validate("cat"));
        replay.Frames[1].Views = null!;
        Assert.Equal("Formato de repetición no válido.", replay.Validate("cat"));
    }

    [Fact]
    public void A_shared_copy_holds_only_what_a_spectator_saw()
    {
        var shared = Recorded(1, 2).Redacted();
        Assert.Equal("", shared.Validate("cat"));
        Assert.Equal(["Estado 0", "Estado 1"], shared.Frames.Select(frame => frame.Label));
        Assert.DoesNotContain("qSD01-003", JsonSerializer.Serialize(shared));

        shared.Frames[1].Views[0].Players[0].Zones[1].Cards[0].Number = "qSD01-003";
        shared.Frames[1].Views[0].Players[0].Zones[1].Cards[0].Definition = 3;
        Chain(shared);
        Assert.Equal("Identidad oculta en el archivo compartido.", shared.Validate("cat"));
    }

    [Fact]
    public void The_cursor_moves_by_frames_and_turns()
    {
        var cursor = new ReplayCursor(Recorded(1, 1, 2, 2, 3), "cat");
        cursor.Seek(3);
        cursor.Turn(-1);
        Assert.Equal(1, cursor.Index);
        cursor.Seek(42);
        cursor.Turn(1);
        Assert.Equal(4, cursor.Index);
        Assert.Throws<ArgumentOutOfRangeException>(() => cursor.Turn(2));
        Assert.Throws<InvalidOperationException>(() => new ReplayCursor(new(), "cat"));
    }
}
