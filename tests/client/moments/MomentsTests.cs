using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Moments;

/// <summary>
/// Wherever a player is, and whatever takes her away: nothing of hers is lost unasked, nobody is told something false, and no one
/// is left waiting. A second start of the game is the same everywhere: its folder is taken.
/// </summary>
public sealed class MomentsTests : IDisposable
{
    /// <summary>
    /// "stays": nothing has changed for her. "asks": a question comes first; with "stay" all is as it was, and otherwise she goes.
    /// "goes": at once, since there is nothing to lose. "menu": the match's menu opens. "told": she reads why it is over.
    /// "-": that can't happen.
    /// </summary>
    const string Table = """
                     | Back  | Quit  | Update | Invitation | MatchBegins | LineBreaks | RivalLeaves | SessionEnds | SignOut
        Field        | stays | asks  | asks   | asks       | stays       | stays      | stays       | stays       | -
        Builder      | asks  | asks  | asks   | asks       | stays       | stays      | stays       | stays       | -
        Room         | goes  | asks  | asks   | asks       | -           | told       | told        | stays       | -
        FourSeconds  | goes  | asks  | stays  | stays      | -           | told       | told        | stays       | -
        WhoGoesFirst | stays | asks  | stays  | stays      | -           | told       | told        | stays       | -
        OpeningHand  | menu  | asks  | stays  | stays      | -           | told       | told        | stays       | stays
        HerTurn      | menu  | asks  | stays  | stays      | -           | told       | told        | stays       | stays
        RivalsTurn   | menu  | asks  | stays  | stays      | -           | told       | told        | stays       | stays
        Question     | menu  | asks  | stays  | stays      | -           | told       | told        | stays       | stays
        Result       | goes  | goes  | stays  | stays      | -           | stays      | stays       | stays       | -
        Replay       | goes  | goes  | goes   | goes       | -           | -          | -           | stays       | -
        """;

    readonly Evening evening = new();

    public MomentsTests() => File.WriteAllText(UpdatePlan.ExecutablePath, "");

    public static TheoryData<Place, string, string> Cells
    {
        get
        {
            var cells = new TheoryData<Place, string, string>();
            var rows = Table.Split('\n').Select(static row => row.Split('|', StringSplitOptions.TrimEntries)).ToArray();
            foreach (var row in rows.Skip(1))
                for (var i = 1; i < row.Length; i++)
                    if (row[i] != "-") cells.Add(Enum.Parse<Place>(row[0]), rows[0][i], row[i]);
            return cells;
        }
    }

    public void Dispose() => File.Delete(UpdatePlan.ExecutablePath);

    [Theory]
    [MemberData(nameof(Cells))]
    public void Nothing_is_lost_in_the_moments_between(Place place, string interruption, string expected)
    {
        evening.GoTo(place);
        Assert.True(Evening.IsAt(place));
        var before = Evening.Told;
        var asked = Interrupt(interruption);
        Assert.Equal(expected == "asks", asked);
        switch (expected)
        {
            case "asks":
                if (Scenes.Find("Leave") is not null) Evening.Press(Scenes.Find("Cancel")!);
                Assert.Equal((true, false), (Evening.IsAt(place), evening.Rival.HasBeenLeft));
                var rival = evening.Rival;
                Interrupt(interruption);
                if (Scenes.Find("Leave") is { } leave) Evening.Press(leave);
                Assert.True(App.ExitCode is not null || evening.IsUpdating || evening.Rival != rival);
                if (App.ExitCode is not null && place > Place.WhoGoesFirst) Assert.Equal(MatchHistory.Left, MatchHistory.All[0].Result);
                break;
            case "stays":
                Assert.Equal((true, false), (Evening.IsAt(place), evening.Rival.HasBeenLeft));
                break;
            case "menu":
                Assert.Equal((true, false, 1), (Evening.IsAt(place), evening.Rival.HasBeenLeft, Scenes.Find<PauseMenuView>()!.Group!.Alpha));
                break;
            case "goes":
                Assert.Equal((false, true), (Evening.IsAt(place) && App.ExitCode is null && !evening.IsUpdating, evening.Rival.HasBeenLeft));
                break;
            case "told":
                Assert.NotEqual(before, Evening.Told);
                Assert.NotEqual("", Evening.Told);
                break;
        }
    }

    /// <summary>Whether she is asked.</summary>
    bool Interrupt(string interruption)
    {
        switch (interruption)
        {
            case "Back":
                MenuBackInput.TryBack();
                break;
            case "Quit":
                App.Close();
                break;
            case "Update":
                evening.Update();
                break;
            case "Invitation":
                return evening.Join() is not null;
            case "MatchBegins":
                evening.Rival.Sit(ready: true);
                break;
            case "LineBreaks":
                evening.Rival.LoseHerLine();
                break;
            case "RivalLeaves":
                evening.Rival.Leave();
                break;
            case "SessionEnds":
                AccountStore.Forget(AccountStore.Current);
                break;
            case "SignOut":
                Assert.True(AccountOverlay.SessionAction());
                break;
        }
        Evening.Pass(1);
        return Scenes.Find("Leave") is not null;
    }
}
