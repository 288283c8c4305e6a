/*
 * Builds a board scene from a made-up match in turn 7 and draws it once. MidGame makes the state
 * and Fill gives each player an oshi, members, cheers and piles from CardCatalog. Lay then binds
 * that state to the scene's presenter, renders it and sets the HUD, the prompt and the log. Build
 * is the plain entry, while Lay returns the scene so that a caller can add to it.
 */
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tools.Looks;

/// <summary>Shows the board in the middle of a match, so that a look tells whether it is still beautiful.</summary>
static class BoardTable
{
    public const string Name = "FullBoard";

    static readonly CardColor[] Colors = [CardColor.White, CardColor.Green, CardColor.Red, CardColor.Blue, CardColor.Purple];

    public static void Build() => Lay();

    /// <summary>The same board, for whoever wants to put something on it.</summary>
    public static BoardScene Lay()
    {
        var scene = BoardScene.BuildTable();
        var state = MidGame();
        PlaymatView.Show(scene.Board, Playmats.ForOshi(state.Player1.Oshi.Definition), Playmats.ForOshi(state.Player2.Oshi.Definition));
        var presenter = scene.Presenter;
        // Without a running match, these delegates stand for its rules: supports and Debut members
        // count as playable, and the own centre can act while it is not resting.
        presenter.PlayableHandEnabled = () => true;
        presenter.IsHandCardPlayable = card => card.Definition.CardType == CardType.Support || card.Definition.BloomLevel == BloomLevel.Debut;
        presenter.IsStageActionAvailable = stack => !stack.Resting && stack == state.Player1.Stage.Center;
        presenter.HandDragEnabled = true;
        presenter.Bind(state, state.Player1);
        presenter.RenderAll();
        scene.Hud.Set(Phase.Main, isMyTurn: true, state.TurnNumber);
        scene.Prompt.Show(Loc.T("board.main"), withContinue: true);
        foreach (var line in new[] { "Aria", "Main" }) GameLogView.Log(line);
        return scene;
    }

    /// <summary>Two full stages with cheers and damage, every pile in use.</summary>
    public static GameState MidGame()
    {
        var state = new GameState { Player1 = new() { Name = "Veska" }, Player2 = new() { Name = "Rival" }, TurnNumber = 7, CurrentPhase = Phase.Main, Rng = new DiceRandom(1) };
        // Seven members give a centre, a collab and five in the back row; the rival's six leave
        // four there.
        Fill(state.Player1, "qBP01-001", ["qSD01-007", "qBP01-014", "qBP01-023", "qSD01-011", "qSD01-009", "qBP01-025", "qSD01-003"], damage: 60);
        Fill(state.Player2, "qBP01-003", ["qBP02-013", "qBP02-017", "qBP01-012", "qBP02-012", "qSD01-005", "qBP01-027"], damage: 110);
        return state;
    }

    /// <summary>Every card of both players, wherever it lies.</summary>
    public static IEnumerable<CardInstance> Cards(GameState state) => new[] { state.Player1, state.Player2 }.SelectMany(player =>
        (Zone<CardInstance>[])[player.Deck, player.CheerDeck, player.Hand, player.Life, player.Archive, player.VeskaPower])
        .SelectMany(zone => zone.Cards)
        .Concat(state.Player1.Stage.All().Concat(state.Player2.Stage.All()).SelectMany(stack => stack.Cards.Concat(stack.Attached)))
        .Append(state.Player1.Oshi).Append(state.Player2.Oshi);

    /// <summary>
    /// Needs at least four members, because the stacks at 0 to 3 are addressed directly. The first
    /// becomes the centre, the second the collab, and the others go to the back row in their order.
    /// </summary>
    static void Fill(Player player, string oshi, string[] members, int damage)
    {
        player.Oshi = Card(player, oshi);
        var stacks = members.Select(number => new VeskamemStack(Card(player, number))).ToList();
        // Cheers dwindle along the stage: seven stacks get 3, 3, 2, 2, 1, 1, 1. The colour moves
        // on after two cheers, so stack 0 has White, White, Green and stack 1 has Green, Green,
        // Red.
        for (var i = 0; i < stacks.Count; i++)
            for (var cheer = 0; cheer < (5 - i) / 2 + 1; cheer++)
                stacks[i].Attached.Add(Cheer(player, Colors[(i + cheer / 2) % Colors.Length]));
        (stacks[0].DamageTaken, stacks[2].DamageTaken, stacks[1].Resting, stacks[3].Resting) = (damage, 20, true, true);
        (player.Stage.Center, player.Stage.Collab) = (stacks[0], stacks[1]);
        player.Stage.Back.AddRange(stacks.Skip(2));
        string[] hand = ["qSD01-003", "qSD01-018", "qBP01-014", "qSD01-021", "qBP01-027", "qSD01-006", "qSD01-020"];
        foreach (var number in hand) player.Hand.PlaceOnTop(Card(player, number));
        for (var i = 0; i < 31; i++) player.Deck.PlaceOnTop(Card(player, "qSD01-003"));
        foreach (var number in new[] { "qSD01-016", "qSD01-004", "qSD01-018" }) player.Archive.PlaceOnTop(Card(player, number));
        for (var i = 0; i < 12; i++) player.CheerDeck.PlaceOnTop(Cheer(player, CardColor.White));
        for (var i = 0; i < 4; i++) player.Life.PlaceOnTop(Cheer(player, CardColor.White));
        for (var i = 0; i < 3; i++) player.VeskaPower.PlaceOnTop(Card(player, "qSD01-003"));
    }

    /// <summary>
    /// Takes the first cheer of that colour in the catalogue; First throws
    /// InvalidOperationException if there is none.
    /// </summary>
    static CardInstance Cheer(Player owner, CardColor color) =>
        new() { Definition = CardCatalog.All.First(card => card.CardType == CardType.Cheer && card.Color == color), Owner = owner };

    /// <summary>
    /// Makes a new instance per call, so equal numbers in hand, deck and stage stay separate cards.
    /// An unknown number stops the build with InvalidDataException.
    /// </summary>
    static CardInstance Card(Player owner, string number) =>
        new() { Definition = CardCatalog.ByNumber(number) ?? throw new InvalidDataException($"There is no card {number}."), Owner = owner };
}
