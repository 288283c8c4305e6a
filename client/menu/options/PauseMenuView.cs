using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;

namespace VeskaTCG.Menu;

/// <summary>The menu inside a match, and the way out of it.</summary>
public sealed partial class PauseMenuView : Component
{
    /// <summary>The button that does what it says when it is pressed once more.</summary>
    Button? armed;

    /// <summary>Holds the button that opens the menu.</summary>
    public Node? Corner { get; set; }
    public Group? Group { get; set; }
    public Button? AbandonButton { get; set; }
    public Label? AbandonLabel { get; set; }
    public Button? QuitButton { get; set; }
    public Label? QuitLabel { get; set; }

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
        if (!Confirmed(AbandonButton)) return;
        MatchPlace.GiveUp();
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

    /// <summary>Asks once more while it costs the match.</summary>
    public void QuitGame()
    {
        if (Leaving.Question(WayOut.Quit) is null || Confirmed(QuitButton)) App.Quit();
    }

    protected override void OnCreated()
    {
        if (Group is null) Build();
        Close();
    }

    void Show(bool on)
    {
        Arm(null);
        CloseOptions();
        if (Group is not null) (Group.Alpha, Group.BlocksPointer, Group.Interactable) = (on ? 1 : 0, on, on);
    }

    /// <summary>The first press of a button only asks.</summary>
    bool Confirmed(Button? button)
    {
        var again = button is not null && armed == button;
        Arm(button);
        return again;
    }

    void Arm(Button? button)
    {
        armed = button;
        Write(AbandonButton, AbandonLabel, "pause.surrender");
        Write(QuitButton, QuitLabel, "options.quit");

        void Write(Button? one, Label? label, string key)
        {
            if (label is not null) (label.Text, label.Font) = (Loc.T(one == armed ? "pause.surrender_confirm" : key), Loc.CurrentFont());
        }
    }
}
