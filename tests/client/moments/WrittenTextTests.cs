/*
 * Works the report overlay through its own buttons and follows an unfinished note: going back
 * keeps it, sending empties it, and while it is open it holds up the end of the game. Each press
 * is followed by one frame before anything is checked.
 */
using VeskaTcg.Platform;
using VeskaTCG.Menu;
using VeskaTCG.Qa;

namespace VeskaTcg.Tests.Client.Moments;

/// <summary>Half a report of a fault.</summary>
public sealed class WrittenTextTests
{
    readonly Node overlay = QaOverlay.Create().Node;

    TextField Note => overlay.Find("Note")!.GetInChildren<TextField>()!;

    [Fact]
    public void A_report_that_is_put_off_waits_until_it_is_sent()
    {
        Open();
        Note.Text = "The cheer went to";
        Press("Btn_Back");
        Open();
        Assert.Equal("The cheer went to", Note.Text);
        Press("Btn_Accept");
        Open();
        Assert.Equal("", Note.Text);
    }

    [Fact]
    public void The_game_does_not_end_over_a_report_without_a_word()
    {
        Leaving.Boot();
        Open();
        Note.Text = "The cheer went to";
        App.Close();
        Assert.Null(App.ExitCode);
        // The same words no longer stop the game once the report is put away, so the second Close
        // ends it with code 0.
        Press("Btn_Back");
        App.Close();
        Assert.Equal(0, App.ExitCode);
    }

    [Fact]
    public void A_long_report_stays_in_its_field()
    {
        Open();
        Note.Focus();
        // Twelve lines are more than the field shows: the last glyph must lie inside it and the
        // first outside.
        Note.Text = string.Join('\n', Enumerable.Range(1, 12));
        App.Step();
        var label = Note.Label!;
        var lines = label.Glyphs.Select(glyph => label.Node.ToScreenPoint(glyph.Box.Center)).ToList();
        Assert.True(Note.Node.ContainsScreenPoint(lines[^1]));
        Assert.False(Note.Node.ContainsScreenPoint(lines[0]));
        Assert.True(label.Node.GetInParents<Clip>()!.Node.IsBelow(Note.Node));
    }

    void Open() => Press("Btn_Report");

    void Press(string button)
    {
        overlay.Find(button)!.Get<Button>()!.Click!();
        App.Step();
    }
}
