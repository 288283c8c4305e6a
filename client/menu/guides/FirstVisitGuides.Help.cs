using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

// The list from which the player can see any guide again.
public sealed partial class FirstVisitGuides
{
    /// <summary>The button in the options that opens the list.</summary>
    public const string HelpButton = "GuideHelp";

    const float ListWidth = 420;

    static readonly Color ListColor = new(0.035f, 0.035f, 0.075f, 0.99f);

    Group? options;
    Node? list;

    bool IsHelpOpen => list is { Active: true };

    /// <summary>Shows a guide from its beginning, or the way to it.</summary>
    public void Replay(string guide)
    {
        Save(Status.Started);
        Drop();
        performed.Clear();
        requested = guide;
        CloseHelp();
        if (options is not null) (options.Alpha, options.BlocksPointer, options.Interactable) = (0, false, false);
        lastScreen = null;
        // Entering the screen, which then counts as new, begins what was asked for.
        if (FirstVisitGuideCatalog.GuideTo(stack.Current, Demo) == guide) return;
        switch (guide)
        {
            case FirstVisitGuideCatalog.Menu:
                stack.Root(MenuScreenId.Home);
                break;
            case FirstVisitGuideCatalog.Library:
                stack.Push(MenuScreenId.DeckList);
                break;
            case FirstVisitGuideCatalog.Deck:
                stack.Push(MenuScreenId.DeckList);
                ShowWay(FirstVisitGuideCatalog.Library, 2, "new_deck");
                break;
            case FirstVisitGuideCatalog.Profile:
                stack.Root(MenuScreenId.Home);
                ShowWay(FirstVisitGuideCatalog.Menu, 5, "open_profile");
                break;
        }
    }

    void ShowWay(string guide, int step, string action)
    {
        (active, navigationHint, index) = (guide, true, 0);
        steps = [FirstVisitGuideCatalog.Steps(guide, Demo)[step] with { Action = action }];
    }

    void BuildHelp()
    {
        if (options?.Node.Find(HelpButton)?.Get<Button>() is { } help) help.Click = ToggleHelp;
    }

    void ToggleHelp()
    {
        if (IsHelpOpen)
        {
            CloseHelp();
            return;
        }
        var guides = FirstVisitGuideCatalog.Guides(Demo).ToList();
        var height = Demo ? 280 : 340;
        var center = view.View.Center;
        list = new Node("GuideList", view.Root);
        FirstVisitGuideView.Put(list, center.X - ListWidth / 2, center.Y - height / 2, ListWidth, height);
        list.Surface(ListColor);
        for (var i = 0; i < guides.Count; i++)
        {
            var guide = guides[i];
            Add(guide, "guide.title." + guide, height - 68 - 62 * i, 54, () => Replay(guide));
        }
        Add("Close", "common.close", 12, 48, CloseHelp);

        void Add(string name, string key, float y, float tall, Action click)
        {
            var button = new Node(name, list).AddButton(out var caption, 22);
            caption.Text = Loc.T(key);
            button.Click = click;
            FirstVisitGuideView.Put(button.Node, 16, y, ListWidth - 32, tall);
        }
    }

    void CloseHelp()
    {
        list?.Destroy();
        list = null;
    }
}
