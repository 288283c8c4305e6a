using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>Positions for abilities that wait for something rare, which no table dealt at random has.</summary>
public sealed class SeldomMetTests : EngineTest
{
    static readonly CardColor[] TwoBlue = [CardColor.Blue, CardColor.Blue];

    static readonly Dictionary<string, Func<bool>> Positions = new()
    {
        ["qBP01-050 cheers a friend of tarviK"] = () =>
            Board.With("qBP01-050", back: ["qBP01-056"]).Perform("Bringing You Energy at Full Power!").You.Stage.Back[0].Attached.Count == 1,
        ["qBP01-054 cheers a friend of ID"] = () => Board.With("qBP01-052", back: ["qBP01-024"]).Bloom("qBP01-054").You.Stage.Back[0].Attached.Count == 1,
        ["qBP03-023 hits harder after a die"] = () => Adds(Board.With(back: ["qBP03-023"]).Rolling(1).Collab("qBP03-023").Perform("Time to Play Cards Lastrimo"), 40),
        ["qBP03-111 passes the baton for a cheer less"] = () =>
            PassCost(Board.With("qBP03-061")) - PassCost(Board.With("qBP03-061").WithAttached("qBP03-111")) == 1,
        ["qBP06-064 trades cards for Talbrino"] = () =>
            Names(Board.With(back: ["qBP06-064"], oshi: "qBP06-007", hand: ["Ida"]).WithArchive("qBP03-110").Collab("qBP06-064")) == "Talbrino",
        ["qBP06-069 has infinite stamina"] = () =>
        {
            var board = Board.With("qBP06-069", back: ["qBP03-061"], oshi: "qBP03-006");
            board.You.Stage.Back[0].Resting = true;
            return Adds(board.Use("Infinite Stamina").Perform("Hard Beating"), 50);
        },
        ["qBP07-011 drills for a cheer less"] = () =>
            Board.With("qBP07-011").WithCheers(CardColor.White, CardColor.White).CostOf("Dizzy Drill").Count == 2,
        ["qBP07-014 roars through to a 2nd in the back"] = () =>
            Board.With("qBP07-014").Against(back: ["qBP01-023"]).Weakened(40).Perform("Roar of the Overdragon").Rival.Stage.All().Sum(member => member.DamageTaken) == 60,
        ["qBP07-041 goes all in"] = () =>
        {
            var board = Board.With("qBP07-041").WithCheers(CardColor.Red, CardColor.Red, CardColor.Red);
            return Catalogue.Effects().AbilitiesOf(board.Center.TopCard, board.State).OfType<IArtsEffect>().Single().KnownBonus(board.State, null) == 20;
        },
        ["qBP07-058 draws for three who are hurt"] = () =>
        {
            var board = Board.With("qBP07-058").Against(back: ["1", "2", "3"]);
            foreach (var member in board.Rival.Stage.Back) member.DamageTaken = 10;
            return board.Perform("Drip, Drip, Drop").You.Hand.Count == 2;
        },
        ["qBP07-060 opens the section for four supports"] = () =>
        {
            var board = Board.With("qBP07-060").WithArchive("qBP07-092", "qBP07-092", "qBP07-092");
            return Record.Exception(() => board.Perform("The Restricted Section")) is not null
                && board.WithArchive("qBP07-092").Perform("The Restricted Section").You.ArtsUsedThisTurn == 1;
        },
        ["qBP08-037 shares with Relquara"] = () =>
            Board.With("qBP08-037", back: ["qBP08-055"]).WithCheers(TwoBlue).Perform("Half My Treat").You.Stage.Back[0].Attached.Count == 1,
        ["qBP08-039 wakes Relquara"] = () =>
        {
            var board = Board.With("qBP08-055", back: ["qBP08-039"]).WithCheers([.. TwoBlue, .. TwoBlue, .. TwoBlue]);
            board.Center.Resting = true;
            return !board.Collab("qBP08-039").Center.Resting;
        },
        ["qBP09-019 drives the getaway from the back"] = () =>
            PassCost(Board.With("qBP09-018", back: ["qBP09-015"]).Bloom("qBP09-019", "qBP09-015")) == 0,
        // A life card is a cheer, too.
        ["qBP09-111 passes a cheer on"] = () =>
            Board.With("qBP09-038", back: ["Ida"]).WithCheers(CardColor.Red).WithAttached("qBP09-111").Suffer(1000).You.Stage.All().Single().Attached.Count == 2,
        ["qBP10-061 runs on lost lives"] = () =>
        {
            var board = Board.With("qBP10-061", oshi: "qBP10-005");
            board.You.Life.Cards.RemoveRange(0, 2);
            return Adds(board.Perform("Running on Broth"), 20);
        },
        ["qEB01-006 saves her yukata"] = () => Names(Board.With("qEB01-006", back: ["Ida"]).WithAttached("qBP01-114").Suffer(200)) == "Stone Axe",
    };

    public static TheoryData<string> Abilities => [.. Positions.Keys];

    [Theory]
    [MemberData(nameof(Abilities))]
    public void It_does_what_it_waits_for(string ability) => Assert.True(Positions[ability]());

    static bool Adds(Board board, int damage) => board.Added == damage;

    static int PassCost(Board board) => BatonPassAction.ExtraCost(board.Center, board.State).Count;

    static string Names(Board board) => string.Join(", ", board.You.Hand.Cards.Select(card => card.Definition.Name));
}
