/*
 * Takes the files of decks, match history and favourites away from the program in several ways:
 * damaged, deleted, locked, or replaced by a directory so that writing fails. The tests act
 * through storage or through the flows of a loaded menu scene, then compare the data in memory,
 * the files in the data folder and the notice the player reads. Data that could not be written
 * stays in memory and is tried again on later steps, and closing waits for it.
 */
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Decks;

/// <summary>When the disk lets the player down, as little as possible is lost, and the menus tell the truth about it.</summary>
public sealed class KeptFilesTests
{
    public KeptFilesTests()
    {
        Loc.Use(Lang.En, remember: true);
        MenuScenes.AddAll();
    }

    static string Notice => Scenes.Find<MainMenuController>()!.NoticeText!.Text;

    [Fact]
    public void Damaged_decks_come_back_from_the_backup_each_time_and_the_player_is_told()
    {
        DeckStorage.Save(new() { Name = "Mine" });
        // Seeding writes a second time, so a backup that holds "Mine" exists before the file is
        // damaged.
        DeckStorage.SeedRecipes();
        foreach (var damage in new[] { "{ half a fi", "", null })
        {
            if (damage is null) File.Delete(DeckStorage.Path);
            else File.WriteAllText(DeckStorage.Path, damage);
            DeckStorage.Reload();
            Assert.Equal("Mine", DeckStorage.All[0].Name);
        }
        Open(MenuSceneNames.Main);

        Assert.Contains("backup", Notice);
        // Three losses leave two files, since a deleted file has nothing to set aside. The damaged
        // texts get names of their own, so the second does not replace the first.
        Assert.Equal(["", "{ half a fi"], Directory.GetFiles(App.Folders.Data, "decks.json.damaged*").Select(File.ReadAllText).Order());
        DeckStorage.Reload();
        Assert.Equal("Mine", DeckStorage.All[0].Name);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_locked_file_is_waited_for_and_never_taken_for_damaged(bool briefly)
    {
        DeckStorage.Save(new() { Name = "Mine" });
        // FileShare.None keeps others from opening the file until this handle is disposed.
        using (var held = File.Open(DeckStorage.Path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            var other = new Thread(() =>
            {
                Thread.Sleep(50);
                // The brief lock ends after 50 ms, in time for the tries of Reload. The other one
                // lasts to the end of the using block, so Reload gives up and Save must refuse.
                if (briefly) held.Dispose();
            });
            other.Start();
            DeckStorage.Reload();
            other.Join();
            Assert.Equal(briefly, DeckStorage.Save(new() { Name = "Next" }));
            // There is another try only where it is known what lies there.
            Assert.StartsWith(briefly ? "Next" : "Your decks", DeckStorage.Refusal("Next"));
        }
        DeckStorage.Reload();

        Assert.Equal("Mine", DeckStorage.All[0].Name);
        Assert.Empty(Directory.GetFiles(App.Folders.Data, "*.damaged*"));
    }

    [Theory]
    [InlineData("add", "could not be written")]
    [InlineData("copy", "could not be written")]
    [InlineData("delete", "could not be deleted")]
    public void What_was_not_written_is_not_reported_as_done(string deed, string told)
    {
        Open(deed == "delete" ? MenuSceneNames.DeckBuilder : MenuSceneNames.Main);
        var deck = DeckStorage.All[0];
        MatchHistory.Begin(deck, deck, null, online: false);
        MatchHistory.Finish(MatchHistory.Win);
        // A directory under the file's name makes writing there fail.
        File.Delete(DeckStorage.Path);
        Directory.CreateDirectory(DeckStorage.Path);

        switch (deed)
        {
            case "add":
                Scenes.Find<MetaDecksFlow>()!.Add(MetaDecks.Oshis[0].recipes![0]!);
                break;
            case "copy":
                Scenes.Find<PlayFlow>()!.Copy(deck);
                break;
            default:
                Scenes.Find<DeckBuilderFlow>()!.Delete(deck);
                // A refused deletion must leave the deck in the list.
                Assert.Contains(deck, DeckStorage.All);
                break;
        }
        Assert.Contains(told, Notice);
    }

    [Fact]
    public void What_the_disk_has_refused_is_written_once_there_is_room_and_asked_about_before_the_end()
    {
        Open(MenuSceneNames.Main);
        Leaving.Boot();
        // Without an id the clone is stored as a new deck and does not replace the one it came
        // from.
        var deck = DeckStorage.All[0].Clone();
        (deck.Id, deck.Name) = (null, "Mine");
        string[] full = [DeckStorage.Path, MatchHistory.Path, CardFavorites.Path];
        foreach (var path in full)
        {
            File.Delete(path);
            Directory.CreateDirectory(path);
        }
        DeckStorage.Save(deck);
        CardFavorites.Toggle("qSD01-001");
        MatchHistory.Begin(deck, deck, null, online: false);
        MatchHistory.Finish(MatchHistory.Win);
        // As its screen does each time.
        MatchHistory.Reload();
        // The match is not on the disk yet, so Reload must not drop what still waits to be
        // written.
        Assert.Single(MatchHistory.All);

        App.Close();
        App.Step();
        // While something is unwritten, closing brings up a question and sets no exit code.
        Assert.Equal((Loc.T("leave.deck_refused"), null), (Scenes.Find("Question")?.Get<Label>()?.Text, App.ExitCode));
        // With the directories gone, the waiting writes succeed during the next steps and the
        // question goes away unanswered.
        foreach (var path in full) Directory.Delete(path);
        App.Step(2);
        App.Step();
        App.Step();
        Assert.Null(Scenes.Find("Question"));
        App.Close();
        Assert.Equal(0, App.ExitCode);
        // The expected texts follow the order of the paths in full: deck, match, favourite.
        Assert.All(full.Zip(["Mine", "Mine", "qSD01-001"]), static file => Assert.Contains(file.Second, File.ReadAllText(file.First)));
    }

    static void Open(string scene)
    {
        Scenes.Load(scene);
        for (var i = 0; i < 10; i++) App.Step(0.1);
    }
}
