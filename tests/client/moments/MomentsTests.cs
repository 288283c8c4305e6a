using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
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

    /// <summary>In seconds, after somebody else is gone.</summary>
    const int LongestSilence = 8;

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
        var (rival, told) = (evening.Rival, Evening.Told);
        AssertNothingHasChanged();
        Assert.Equal(expected == "asks", Interrupt(interruption));
        switch (expected)
        {
            case "stays":
                AssertNothingHasChanged();
                break;
            case "asks":
                if (Scenes.Find("Leave") is { } question) Evening.Press(question.Parent!.Child("Cancel")!);
                AssertNothingHasChanged();
                Interrupt(interruption);
                if (Scenes.Find("Leave") is { } leave) Evening.Press(leave);
                AssertSheHasGone();
                break;
            case "goes":
                AssertSheHasGone();
                break;
            case "menu":
                AssertNothingHasChanged();
                Assert.Equal(1, Scenes.Find<PauseMenuView>()!.Group!.Alpha);
                break;
            case "told":
                for (var seconds = 0; Evening.Told == told; seconds++)
                {
                    Assert.True(seconds < LongestSilence, "Nobody tells her.");
                    Evening.Pass(1);
                }
                Assert.NotEqual("", Evening.Told);
                break;
        }

        void AssertNothingHasChanged()
        {
            Assert.Equal((true, null), (Evening.IsAt(place), App.ExitCode));
            // Nobody waits after a match.
            Assert.Equal(place == Place.Replay, rival.HasBeenLeft);
        }

        void AssertSheHasGone()
        {
            if (Evening.IsUpdating) return;
            if (App.ExitCode is null)
            {
                Assert.True(evening.Rival != rival || !Evening.IsAt(place));
                // From a deck she comes back to her room.
                if (place > Place.Builder || evening.Rival != rival) Assert.True(rival.HasBeenLeft);
            }
            else if (place is > Place.WhoGoesFirst and < Place.Result) Assert.Equal((true, MatchHistory.Left), (rival.HasBeenLeft, MatchHistory.All[0].Result));
        }
    }

    [Fact]
    public void A_match_that_begins_behind_the_question_is_asked_about()
    {
        evening.GoTo(Place.WhoGoesFirst);
        Interrupt("Quit");
        Assert.Equal(Loc.T("leave.seat"), Question());
        Evening.GetHands(goesFirst: true);
        Assert.Equal((Loc.T("leave.match"), null), (Question(), App.ExitCode));

        static string Question() => Scenes.Find("Question")!.Get<Label>()!.Text;
    }

    /// <summary>Whether she is asked.</summary>
    bool Interrupt(string interruption)
    {
        switch (interruption)
        {
            case "Back":
                // The rival's card goes first.
                if (Scenes.Find<ProfileCardPanel>() is { IsActive: true }) MenuBackInput.TryBack();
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
