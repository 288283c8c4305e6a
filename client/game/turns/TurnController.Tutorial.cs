using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Tutorial;

namespace VeskaTCG.Game;

// The tutorial stops the match where it has something to explain.
public sealed partial class TurnController
{
    IEnumerator Tutorial(string what)
    {
        if (!TutorialRun.Active) yield break;
        tutorialCheckpoints++;
        try
        {
            yield return TutorialRun.At($"t{state.TurnNumber}.{what}");
        }
        finally
        {
            tutorialCheckpoints--;
        }
    }

    static string? TutorialBlock(TutorialActKind kind, VeskamemStack? stack, string? name) =>
        TutorialRun.Allows(kind, null, stack, name) ? null : Loc.T("tutorial.not_now");

    bool TutorialIdle() => tutorialCheckpoints > 0 || !IsResolvingAction;

    IEnumerator FinishTutorial()
    {
        yield return TutorialRun.At("end");
        var choice = TutorialRun.Choice;
        TutorialRun.End();
        MatchRequest.Clear();
        var screen = choice switch
        {
            TutorialRun.Ending.Repeat => MenuReturn.Screen.Tutorial,
            TutorialRun.Ending.VsAi => MenuReturn.Screen.AiOpponent,
            _ => MenuReturn.Screen.Home,
        };
        MenuReturn.Request(screen, null);
        Scenes.Load(MenuSceneNames.ForReturn(screen));
    }
}
