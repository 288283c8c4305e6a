using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Where a tester enters the code that opens the testers' tools, or gives it back.</summary>
public sealed class TesterCodeRow : Component
{
    /// <summary>What its button takes of the row's right end.</summary>
    public const float ButtonRoom = 236;

    bool busy;

    public MainMenuController? Menu { get; set; }

    /// <summary>Shown to testers.</summary>
    public Node? TesterGroup { get; set; }

    /// <summary>Shown to those who may become one.</summary>
    public Node? CodeGroup { get; set; }
    public TextField? Field { get; set; }
    public Button? ActivateButton { get; set; }

    /// <summary>Builds the row in a node that has its place already.</summary>
    public static TesterCodeRow Create(Node row, MainMenuController menu) => row.Add<TesterCodeRow>(view =>
    {
        view.Menu = menu;
        view.Build(row);
    });

    /// <summary>Asks the online service about the code in the field.</summary>
    public void Activate()
    {
        var code = (Field?.Text ?? "").Trim().ToUpperInvariant();
        if (busy || code == "") return;
        SetBusy(true);
        Menu?.Notice(Loc.T("tester_code.checking"));
        StartRoutine(GateClient.Check(code, result => Answer(code, result)));
    }

    public void Forget()
    {
        TesterAccess.Forget();
        Menu?.Notice(Loc.T("tester_code.removed"));
    }

    protected override void OnEnabled()
    {
        TesterAccess.Changed += Paint;
        Paint();
    }

    protected override void OnDisabled()
    {
        TesterAccess.Changed -= Paint;
        // The question ends with the row, and its answer never comes.
        SetBusy(false);
    }

    internal void Answer(string code, GateResult? result)
    {
        SetBusy(false);
        if (result is null or { Outcome: GateOutcome.Unreachable }) Menu?.Notice(Loc.T("gate.offline"));
        else if (result is { Outcome: GateOutcome.Allowed, Tester: true })
        {
            GateConfig.TesterCode = code;
            TesterAccess.Set(true);
            Field?.SetQuietly("");
            Menu?.Notice(Loc.T("tester_code.ok"));
        }
        else Menu?.Notice(Loc.T("tester_code.invalid"));
    }

    void SetBusy(bool on)
    {
        busy = on;
        if (ActivateButton is not null) ActivateButton.Interactable = !on;
    }

    void Paint()
    {
        var tools = TestingTools.Open is not null && !WebDemo.Active;
        Menu?.TesterRow?.Active = TestingTools.Available;
        if (TesterGroup is not null) TesterGroup.Active = tools && TesterAccess.Granted;
        if (CodeGroup is not null) CodeGroup.Active = tools && !TesterAccess.Granted;
    }

    void Build(Node row)
    {
        CodeGroup = new Node("Code", row).Stretch();
        Field = new Node("Field", CodeGroup).Stretch(right: ButtonRoom).AddField("tester_code.hint");
        ActivateButton = AddButton(CodeGroup, "Activate", "tester_code.activate", Activate);

        TesterGroup = new Node("Tester", row).Stretch();
        AddButton(TesterGroup, "Forget", "tester_code.remove", Forget);
    }

    static Button AddButton(Node group, string name, string key, Action click) =>
        new Node(name, group).Place(Anchor.Right, default, new(220, 52)).AddButton(key, click, Style.Body);
}
