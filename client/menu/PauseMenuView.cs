using VeskaTCG.Decks;
using VeskaTCG.Online;
using VeskaTCG.Tutorial;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>The menu inside a match, and the way out of it.</summary>
public sealed class PauseMenuView : Component
{
    public void ReturnToMenu(string? message)
    {
        var screen = MatchSession.Active || QueueBots.Active ? MenuReturn.Screen.Multiplayer
            : TutorialRun.Active ? MenuReturn.Screen.Tutorial
            : MenuReturn.Screen.AiOpponent;
        MatchRequest.Clear();
        MatchSession.Clear();
        QueueBots.End();
        MenuReturn.Request(screen, message);
        Scenes.Load(MenuSceneNames.ForReturn(screen));
    }
}
