using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>Nobody picks a card that would stay where it is, or a member for whom nothing comes.</summary>
public sealed class VainQuestionTests : EngineTest
{
    static readonly string[] Crowd = ["1", "2", "3", "4", "5"];

    static readonly Dictionary<string, Func<Board>> Tables = new()
    {
        ["a full stage has no room for a Debut from the deck"] = () =>
        {
            var board = Board.With("qSD10-002", back: Crowd).WithAttached("qSD10-013").WithDeck("qSD10-002").Answering();
            board.Center.PerformedArtsThisTurn = true;
            return board.Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.End });
        },
        ["nor for one from the archive"] = () => Board.With("qBP09-045", back: Crowd).WithArchive("qBP07-036").Answering().Perform("Two-Faced Finale"),
        ["no 2nd of Gen 4 waits for a cheer"] = () => Board.With(back: ["qSD08-007"]).WithArchivedCheers(CardColor.Red).Answering().Collab("qSD08-007"),
        ["no cheer lies in the archive"] = () => Board.With("qSD12-009", back: ["qSD12-008"]).Answering().Play("qSD12-015"),
        ["nobody is hurt"] = () => Board.With("qSD06-005", back: ["qSD06-002"]).Answering().Bloom("qSD06-007"),
        ["no 30 damage are left over"] = () => Board.With("qSD10-006", back: ["1", "2"]).Against("qSD10-002").Weakened(80).Answering().Perform("Accele-BeatBlaze"),
        ["her only Kostivah has no free hand to go to"] = () =>
            Board.With("qBP07-079").WithAttached("qBP06-100").WithDeck("qBP04-102").Answering().Perform("Buddy System"),
        ["nobody in front has damage to double"] = () => Board.With(back: ["qBP06-053"]).Against(collab: "1").Answering().Collab("qBP06-053"),
        ["nobody in front has a cheer to lose"] = () => Board.With("qBP07-083").Against(collab: "1").Answering().Perform("Too Fast to Follow"),
        ["no mascot or fan was archived"] = () => Board.With("qBP07-021", back: ["qBP07-021"], oshi: "qBP07-002").Answering().Use("Nothing Is Impossible!"),
        ["no Varvonel of their levels is left in the deck"] = () => Board.With(oshi: "qBP09-001").Against(collab: "1").Answering().Use("Call for Backup"),
        ["no Food was served"] = () => Board.With("qBP07-070", back: ["qBP07-070"]).Answering().Perform("Family-Size Omelette"),
        ["both opposing members are painted"] = () => Board.With(back: ["qBP08-073"]).Against(collab: "1").Answering().Collab("qBP08-073"),
        ["nobody in the back waits for a blue cheer"] = () => Board.With("qBP06-053").WithAttached("qBP06-101")
            .WithCheers(CardColor.Blue, CardColor.Blue, CardColor.Blue, CardColor.Blue).WithArchivedCheers(CardColor.Blue).Answering().Perform("Tidal Eclipse"),
        ["any Cabrinth will do"] = () => Board.With("qBP04-043", oshi: "qBP04-004", back: ["qBP04-043"]).Answering().Use("Vroom, Bari Bari Bari Bari"),
        ["no cheer of her friends' colors is left"] = () => Board.With("qBP04-031", back: ["qBP04-031", "qBP04-031"]).Answering().Perform("Multilingual"),
        ["nobody has a cheer that would hurt"] = () => Board.With(oshi: "qBP10-006").Against(collab: "1").Answering().Use("Too Much of a Good Thing"),
        ["the archive has nobody to bloom with"] = () => Board.With("qBP02-049", back: ["qBP02-049", "qBP02-049"]).Answering().Bloom("qBP02-051"),
    };

    [Fact]
    public void Nobody_chooses_for_nothing() => Assert.Empty(Tables.Where(table => table.Value().Questions.Count > 0).Select(table => table.Key));

    [Theory]
    [InlineData("qSD04-007", "I Love You! Mwah♡", "Elige un veskamem de tu Back")]
    [InlineData("qBP08-031", "Confidential Confetti", "Elige tu veskamem")]
    public void Whom_to_heal_is_asked_as_soon_as_somebody_is_hurt(string healer, string art, string question)
    {
        var board = Board.With(healer, back: ["Ida", "Zoe"]);
        board.You.Stage.Back[0].DamageTaken = 10;

        Assert.Equal([question], board.Answering().Perform(art).Questions);
    }

    /// <summary>Whoever is asked for a member where no cheer can come gets something else for her.</summary>
    [Fact]
    public void Without_cheers_nobody_chooses_who_gets_one()
    {
        var registry = Catalogue.Effects();
        Assert.Empty(
            from card in Catalogue.Cards.Values
            where registry.HasCustomEffect(card.CardNumber!)
            from index in Enumerable.Range(0, new Plenty(registry, 0, declines: false).Abilities(card).Count)
            let ends = Enumerable.Range(0, Plenty.Tables)
                .Select(number => (One: End(card, index, number, another: false), Other: End(card, index, number, another: true)))
                .Where(end => end.One is not null).ToList()
            where ends.Count > 0 && ends.TrueForAll(end => end.One == end.Other)
            select $"{card}: {index}");

        string? End(CardDefinition card, int index, int number, bool another)
        {
            CardInstance.ResetInstanceIdCounter();
            var table = new Plenty(registry, number, declines: false) { ChoosesAnother = another };
            foreach (var pile in new[] { table.You.CheerDeck, table.You.Archive, table.Rival.CheerDeck, table.Rival.Archive }) pile.Cards.RemoveAll(Effects.IsCheer);
            if (table.Abilities(card).ElementAtOrDefault(index) is { } ability) table.Use(ability);
            return table.MemberQuestions > 0 ? IdleAbilityTests.Describe(table.State) : null;
        }
    }

    [Fact]
    public void One_Varvonel_is_offered_one_cheer() =>
        Assert.Single(Board.With("qSD19-002", oshi: "qSD19-001").WithArchivedCheers(CardColor.Red, CardColor.Red).Answering().Use("Walking Varvonel").Questions);
}
