using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

public sealed partial class PauseMenuView
{
    const float ButtonStep = 84;

    Node? menu;
    Node? options;

    void Build()
    {
        // Below the rival's badge.
        new Node(MenuBackInput.LastResort, Corner ?? Node).Place(Anchor.TopRight, new(-24, -128), new(150, 52)).AddButton("pause.open", Open, 22);

        var layer = new Node("Pause", Node).Stretch();
        Group = layer.Add<Group>();
        new Node("Backdrop", layer).StretchBeyond().Add<Picture>(picture => picture.Color = Style.Night.WithAlpha(0.78f));

        menu = new Node("Menu", layer) { Size = new(560, 112 + 4 * ButtonStep + 32) };
        menu.Surface(Style.Panel.WithAlpha(1), corner: 24).Add<KeepClear>();
        new Node("Title", menu).Place(Anchor.Top, new(0, -36), new(460, 48)).Write(Style.Title, bold: true).Node.Add<LocText>().SetKey("pause.title");
        var resume = AddButton("Resume", "pause.resume", 0, Close);
        resume.SetAccent(true);
        ButtonSelectionFeedback.SetAvailable(resume, true);
        AddButton("Options", "options.title", 1, () => ShowOptions(true));
        (AbandonButton, AbandonLabel) = AddAskingButton("Abandon", 2, AbandonMatch);
        (QuitButton, QuitLabel) = AddAskingButton("Quit", 3, QuitGame);
        if (TestingTools.Available)
        {
            menu.Height += ButtonStep;
            AddButton("Tester", "options.tester", 4, OpenTesterTools);
        }

        options = new Node("Options", layer).Stretch();
        var panel = OptionsPanelView.Create(options, "Pause");
        panel.AddButton("Pause_Back", "common.back", () => ShowOptions(false));
    }

    Button AddButton(string name, string? key, int row, Action click)
    {
        var button = new Node(name, menu).Place(Anchor.Top, new(0, -112 - row * ButtonStep), new(440, 68)).AddButton(out var caption);
        if (key is not null) caption.Node.Add<LocText>().SetKey(key);
        button.Click = click;
        return button;
    }

    /// <summary>Its caption changes with what a press does.</summary>
    (Button, Label?) AddAskingButton(string name, int row, Action click)
    {
        var button = AddButton(name, null, row, click);
        return (button, button.Node.Child("Label")?.Get<Label>());
    }

    /// <summary>Takes away one of the lower buttons, and the room it had.</summary>
    public void Remove(string name)
    {
        if (menu?.Child(name) is not { Active: true } button) return;
        button.Active = false;
        menu.Height -= ButtonStep;
    }

    void CloseOptions() => ShowOptions(false);

    void ShowOptions(bool on)
    {
        if (options is null || menu is null) return;
        (options.Active, menu.Active) = (on, !on);
    }
}
