using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>An effect attaches only what a player could attach from the hand.</summary>
public sealed class AttachingTests : EngineTest
{
    const string Axe = "qBP01-114", Weapon = "qBP04-099", Jasmorel = "qBP08-103";
    const string Kostivah = "qBP04-102", Wenkuvel = "qBP06-100", Sudrenka = "qBP07-107";
    const string Ormavel = "qBP07-108", Tomo = "qBP08-109", PelVarns = "qBP03-105";

    [Theory]
    [InlineData("qBP05-026", "collab", Axe, Weapon)]
    [InlineData("qBP04-076", "collab", Weapon, Axe)]
    [InlineData("qBP07-052", "collab", Kostivah, Wenkuvel)]
    [InlineData("qBP07-079", "Buddy System", Kostivah, Wenkuvel)]
    [InlineData("qBP08-019", "Menu in Pastels", Wenkuvel, Kostivah)]
    [InlineData("qBP09-042", "Reforge", "qBP09-106", Axe)]
    [InlineData("qBP09-063", "Appointment with Fate", Sudrenka, Kostivah)]
    public void A_second_tool_or_mascot_stays_where_it_is(string member, string way, string wanted, string held)
    {
        Assert.Equal([wanted], Supports(Try(Table())));
        Assert.Equal([held], Supports(Try(Table().WithAttached(held, member))));

        Board Table() => way == "collab" ? Board.With(back: [member]) : Board.With(member);
        Board Try(Board board) => way == "collab" ? board.WithArchive(wanted).Collab(member) : board.WithArchive(wanted).WithDeck(wanted).Perform(way);
    }

    [Theory]
    [InlineData("qBP07-021", "collab", Ormavel)]
    [InlineData("qBP08-064", "Loyal Staff", Tomo)]
    [InlineData("qBP03-009", "Are you there, Everyone?", PelVarns)]
    public void A_fan_passes_strangers_by(string member, string way, string fan)
    {
        var board = (way == "collab" ? Board.With(back: [member]) : Board.With(collab: member)).WithArchive(fan).WithDeck(fan, "Plain");
        _ = way == "collab" ? board.Collab(member) : board.Perform(way);

        Assert.Equal([fan], Supports(board));
        Assert.Empty(board.Center.Attached);
    }

    [Theory]
    [InlineData("qBP01-118", "qSD01-003")]   // a mascot, and the other member has one
    [InlineData("qBP01-126", "qBP01-068")]   // a fan of one member only
    public void What_counts_as_a_cheer_moves_only_to_who_can_take_it(string support, string holder)
    {
        var board = Board.With(holder, collab: "qBP02-024", oshi: "qSD01-001").WithAttached(support).WithAttached(Kostivah, "qBP02-024");
        // Whether it counts is known once any number has been asked for.
        board.Hp();
        Assert.True(board.Center.Attached[0].CountsAsCheer);
        board.Use("Replacement").Perform("Hey hey, it's me~ Wistrova Sinthorva~");

        Assert.Equal(support, board.Center.Attached[0].Definition.CardNumber);
    }

    [Theory]
    [InlineData("qBP01-003", "Survival Power", Axe)]
    [InlineData("qBP04-007", "Mystical Ritual", Weapon)]
    public void A_tool_goes_to_who_has_none(string oshi, string skill, string tool)
    {
        var board = Board.With("qBP05-026", back: ["qSD01-009"], oshi: oshi).WithAttached(Jasmorel).WithDeck(tool).Use(skill);

        Assert.Equal([Jasmorel, tool], board.You.Stage.All().Select(member => Assert.Single(member.Attached).Definition.CardNumber));
    }

    [Fact]
    public void Of_all_the_charms_she_takes_one_mascot_and_her_own_fans()
    {
        var board = Board.With("qBP07-021", oshi: "qBP07-002").WithArchive(Kostivah, Wenkuvel, Tomo, Ormavel)
            .Answering([new[] { Wenkuvel, Ormavel }]).Use("Nothing Is Impossible!");
        Assert.Equal([Wenkuvel, Ormavel], Supports(board));

        board = Board.With("qBP07-021", oshi: "qBP07-002").WithArchive(Kostivah, Wenkuvel, Tomo, Ormavel).Answering().Use("Nothing Is Impossible!");
        Assert.Empty(AttachmentRules.BrokenBy(board.Center));
    }

    static IEnumerable<string?> Supports(Board board) =>
        board.You.Stage.All().SelectMany(member => member.Attached).Where(Effects.IsSupport).Select(card => card.Definition.CardNumber);
}
