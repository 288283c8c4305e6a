using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>A match, from the moment in which it is certain until the player is back in the menus.</summary>
sealed class MatchPlace : IPlace
{
    static readonly TimeSpan FarewellPatience = TimeSpan.FromSeconds(2);

    ScreenStack? stack;

    static bool OnTheBoard => Scenes.Current == MenuSceneNames.Board;

    bool IsHere => MatchSession.Active || OnTheBoard || Stack is { Requested: MenuScreenId.Loading };

    /// <summary>Looked for once in a scene, since some ask in every frame.</summary>
    ScreenStack? Stack => stack.IsAlive() ? stack : stack = Scenes.Find<ScreenStack>();

    /// <summary>Somebody would win or learn something yet.</summary>
    static bool IsUndecided => OnTheBoard ? MatchHistory.IsPlaying || TutorialRun.Active : MatchSession.Active;

    public Hold? HoldFor(WayOut way) => way switch
    {
        // Until the cards are dealt, there is only somebody who waits.
        WayOut.Quit => !IsUndecided ? null : TutorialRun.Active ? new("tutorial.exit_confirm", "tutorial.exit") : OnTheBoard ? new("leave.match", "leave.match_go") : new("leave.seat", "leave.seat_go"),
        WayOut.Update or WayOut.Invitation or WayOut.Match => IsHere ? Hold.Closed : null,
        _ => null,
    };

    public void EndHere()
    {
        if (!IsUndecided) return;
        GiveUp();
        // The service may have heard of it just now.
        ServiceRequest.FinishLatest(FarewellPatience);
    }

    /// <summary>The match counts as left, and a rival on another device hears of it at once.</summary>
    public static void GiveUp()
    {
        GameLogView.Log(Loc.T("pause.left_match"));
        MatchHistory.Finish(MatchHistory.Left);
        if (Scenes.Find<TurnController>() is { State: not null } turns) turns.Concede();
        else MatchSession.Link?.Send(PlayerIntent.Of(IntentKind.Concede));
    }
}
