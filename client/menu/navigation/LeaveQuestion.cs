using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Asks the player once whether she goes and loses what she has here. Going the same way again says yes.</summary>
sealed class LeaveQuestion : Component
{
    /// <summary>Over everything that might be open.</summary>
    const int Order = 6100;

    static LeaveQuestion? open;

    WayOut way;
    Action go = null!;
    string asked = "";

    public static void Open(WayOut way, string goKey, Action go)
    {
        if (open.IsAlive())
        {
            if (open.way == way)
            {
                open.Go();
                return;
            }
            open.Node.Destroy();
        }
        FirstVisitGuides.ModalOpened();
        open = new Node("Panel").Add<LeaveQuestion>(question =>
        {
            (question.way, question.go) = (way, go);
            question.Build(goKey);
        });
    }

    /// <summary>What she would have lost may be decided or saved meanwhile, and there may be more to lose.</summary>
    protected override void OnUpdate()
    {
        if (Leaving.Question(way) is var question && question == asked) return;
        Node.Destroy();
        if (question is not null) Leaving.Ask(way, go);
    }

    void Build(string goKey)
    {
        asked = Leaving.Question(way) ?? "";
        var box = MenuPanel.Box(MenuPanel.Layer(Node, Order, Node.Destroy), new(760, 300));
        MenuPanel.Line(box, "Question", 44, 110, Style.Lead, Style.Paper, bold: true).Text = asked;
        // Its name lets the back key choose it.
        new Node("Cancel", box).Place(Anchor.BottomLeft, new(48, 44), new(320, 68)).AddButton("leave.stay", Node.Destroy, Style.Lead, Style.Act);
        new Node("Leave", box).Place(Anchor.BottomRight, new(-48, 44), new(320, 68)).AddButton(goKey, Go);
    }

    void Go()
    {
        Node.Destroy();
        go();
    }
}
