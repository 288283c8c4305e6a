using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The menu inside a match, and the way out of it.</summary>
public sealed partial class PauseMenuView : Component
{
    bool abandonArmed;

    /// <summary>Holds the button that opens the menu.</summary>
    public Node? Corner { get; set; }
    public Group? Group { get; set; }
    public Button? AbandonButton { get; set; }
    public Label? AbandonLabel { get; set; }

    /// <summary>Loaded when the scene to return to doesn't exist.</summary>
    public string MenuScene { get; set; } = MenuSceneNames.Main;

    public void Open() => Show(true);

    public void Close() => Show(false);

    public void OpenTesterTools()
    {
        Close();
        TestingTools.Open?.Invoke();
    }

    /// <summary>Asks once more; the second time the match is given up.</summary>
    public void AbandonMatch()
    {
        if (!abandonArmed)
        {
            Arm(true);
            return;
        }
        GameLogView.Log(Loc.T("pause.left_match"));
        MatchHistory.Finish(MatchHistory.Left);
        Scenes.Find<TurnController>()?.Concede();
        ReturnToMenu(Loc.T("pause.left_match"));
    }

    /// <summary>Leaves the match for the menus, where the player is told this.</summary>
    public void ReturnToMenu(string? message)
    {
        var screen = MatchSession.Active || QueueBots.Active ? MenuReturn.Screen.Multiplayer
            : TutorialRun.Active ? MenuReturn.Screen.Tutorial
            : MenuReturn.Screen.AiOpponent;
        MatchRequest.Clear();
        MatchSession.Link?.Close();
        MatchSession.Clear();
        QueueBots.End();
        MenuReturn.Request(screen, message);
        if (new[] { MenuReturn.SceneName, MenuScene }.FirstOrDefault(Scenes.Exists) is { } scene) Scenes.Load(scene);
        else Log.Error($"[PauseMenuView] No encuentro la escena '{MenuReturn.SceneName}'.");
    }

    public void QuitGame() => App.Quit();

    protected override void OnCreated()
    {
        if (Group is null) Build();
        Close();
    }

    void Show(bool on)
    {
        Arm(false);
        CloseOptions();
        if (Group is not null) (Group.Alpha, Group.BlocksPointer, Group.Interactable) = (on ? 1 : 0, on, on);
    }

    void Arm(bool on)
    {
        abandonArmed = on;
        if (AbandonLabel is not null) (AbandonLabel.Text, AbandonLabel.Font) = (Loc.T(on ? "pause.surrender_confirm" : "pause.surrender"), Loc.CurrentFont());
    }
}
