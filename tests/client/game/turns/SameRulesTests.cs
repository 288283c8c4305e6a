using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>Placing, blooming, collab and the phases stand twice: here for the board, and in the engine for matches without one.</summary>
public sealed class SameRulesTests
{
    [Fact]
    public void In_every_position_of_a_match_the_board_and_the_engine_allow_and_do_the_same()
    {
        GameFiles.BeginWithAllCards();
        var match = new WholeMatch(1, "qSD01", "qSD03");
        var positions = new HashSet<string>();
        var answers = new HashSet<(string Move, bool Allowed)>();
        match.PlayUntil(() =>
        {
            if (match.Turns is { IsResolvingAction: false, State: { IsOver: false, CurrentPhase: Phase.Main } state } && positions.Add(StateHash.Compute(state)))
                foreach (var (move, here, there) in Moves(state, match.Turns))
                {
                    var (board, engine) = (After(state, here), After(state, there));
                    Assert.True(board == engine, $"{move}\nboard: {board}\nengine: {engine}");
                    answers.Add((move, board is not null));
                }
            return match.Scene.Result.IsShowing;
        });
        Assert.Superset(
            new HashSet<(string, bool)> { ("place", true), ("place", false), ("bloom", true), ("bloom", false), ("collab", true), ("collab", false), ("reset", true), ("draw", true) },
            answers);
    }

    /// <summary>Each does it if it allows it, and says so. What is left out, the board forbids on purpose: a bloom in a player's first turn, a collab without a deck.</summary>
    static IEnumerable<(string Move, Func<bool> Here, Func<bool> There)> Moves(GameState state, TurnController turns)
    {
        var player = state.TurnPlayer;
        var (hand, members) = (player.Hand.Cards.ToList(), player.Stage.All().ToList());
        foreach (var card in hand)
            yield return ("place", () => MainPhaseActions.PlaceVeskamem(player, card), Act(new PlayVeskamemAction { Actor = player, Card = card }));
        foreach (var member in player.Deck.Count > 0 ? members : [])
            yield return ("collab", () => MainPhaseActions.Collab(player, member) is not null, Act(new CollabAction { Actor = player, Target = member }));
        yield return ("draw", () => TurnFlow.DrawPhase(player) is not null, Run(engine => engine.RunDrawPhase(state)));
        if (turns.Flow.IsFirstTurnFor(player)) yield break;
        foreach (var member in members)
            foreach (var card in hand)
                yield return ("bloom", () => MainPhaseActions.Bloom(player, member, card, isPlayerFirstTurn: false),
                    Act(new BloomAction { Actor = player, Target = member, BloomCard = card }));
        yield return ("reset", () => turns.Flow.ResetPhase(player, state.TurnNumber) is not null, Run(engine => engine.RunResetPhase(state)));

        Func<bool> Act(IGameAction action) => () => action.CanExecute(state) && action.Execute(state) is not null;

        Func<bool> Run(Action<TurnEngine> phase) => () =>
        {
            phase(new(turns.Effects.Registry));
            return !state.IsOver;
        };
    }

    /// <summary>How the match stands after it; nothing where it isn't allowed.</summary>
    static string? After(GameState state, Func<bool> deed)
    {
        var now = StateMemento.Capture(state);
        string? result = null;
        if (deed())
        {
            // The board names the phase, and turns the cards over.
            state.CurrentPhase = Phase.Main;
            foreach (var card in state.Player1.AllCards().Concat(state.Player2.AllCards())) card.FaceUp = true;
            result = StateHash.Describe(state);
        }
        now.Restore();
        return result;
    }
}
