using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>The testers' menu: every switch, the tester's name, and the ways to the other panels.</summary>
public sealed class QaToolsPanel : QaPanel
{
    const float Width = 760;

    static QaToolsPanel? instance;

    readonly List<(Button Button, QaTestingToggles.Switch Toggle)> boxes = [];
    readonly List<(Button Button, Func<bool> Allowed)> tools = [];
    TextField reporterField = null!;
    Label status = null!;

    public static QaToolsPanel Create() => Single(ref instance, 5100);

    public void Show() => Open();

    public override void Hide()
    {
        QaExport.Reporter = reporterField.Text;
        base.Hide();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        QaTestingToggles.Changed += PaintIfShown;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        QaTestingToggles.Changed -= PaintIfShown;
    }

    protected override void Build()
    {
        var box = AddBox(new(580, -20), new(Width, 1040), veil: 0.8f);
        var content = QaUi.Scroll(box, "SettingsScroll", default, new(Width, 950));
        Text(content, "Title", "tester.title", 30, new(28, -18), new(560, 40), QaUi.Gold, bold: true);
        Text(content, "Warn", "tester.warning", 16, new(28, -58), new(700, 56), Color.White.WithAlpha(0.55f)).Fit(12);

        var y = -116f;
        foreach (var toggle in QaTestingToggles.All)
        {
            var button = QaUi.Push(content, "Switch_" + toggle.Pref, "", new(28, y), new(700, 36), QaUi.Neutral, () => QaTestingToggles.Toggle(toggle), 19);
            QaUi.LabelOf(button).Alignment = TextAlignment.MiddleLeft;
            boxes.Add((button, toggle));
            Text(content, "Tip_" + toggle.Pref, toggle.TipKey, 13, new(70, y - 36), new(660, 30), Color.White.WithAlpha(0.45f));
            y -= 68;
        }

        Text(content, "NameLabel", "tester.your_name", 20, new(28, y - 20), new(200, 30), QaUi.Gold);
        reporterField = QaUi.InputBox(content, "", new(240, y - 24), new(488, 40));
        Track((Label)reporterField.Placeholder!, "qa.reporter_hint");
        reporterField.SetQuietly(QaExport.Reporter);
        reporterField.Ended = static name => QaExport.Reporter = name;
        y -= 56;

        Text(content, "ToolsLabel", "tester.tools", 22, new(28, y - 24), new(700, 32), QaUi.Gold);
        AddTool(content, "Btn_DeckSearch", "tester.deck_search", new(28, y - 62), new(226, 54), static () => QaTestingToggles.DeckSearch, static () => QaDeckPanel.Create().Show());
        AddTool(content, "Btn_LifeEdit", "tester.life_title", new(265, y - 62), new(226, 54), static () => QaTestingToggles.LifeEdit, static () => QaLifePanel.Create().Show());
        AddTool(content, "Btn_FieldEdit", "tester.field_title", new(502, y - 62), new(226, 54), static () => QaFieldPanel.AnyEnabled, static () => QaFieldPanel.Create().Show());
        AddTool(content, "Btn_CatalogHand", "tester.catalog_title", new(28, y - 126), new(700, 44), static () => TesterAccess.Granted, static () => QaDeckPanel.Create().ShowCatalog());
        AddTool(content, "Btn_DamageEdit", "tester.damage_title", new(28, y - 180), new(700, 44), static () => TestingRules.CanAssignDamage, static () => QaDamagePanel.Create().Show(null));
        status = QaUi.Label(content, "Status", "", 17, new(28, y - 230), new(480, 40), QaUi.Notice);
        QaUi.Fit(content, 1, 284 - y, 950);
        Push(box, "Btn_Close", "tester.close", new(532, -964), new(200, 52), QaUi.Neutral, Hide, 22);
    }

    protected override void Paint()
    {
        foreach (var (button, toggle) in boxes)
        {
            QaUi.LabelOf(button).Text = $"{(toggle.On ? "  [✔]  " : "  [  ]  ")}{Loc.T(toggle.LabelKey)}";
            QaUi.Fill(button, toggle.On ? QaUi.Good : QaUi.Neutral);
        }
        foreach (var (button, allowed) in tools) QaUi.Enable(button, QaMatch.Active && allowed(), QaUi.Chosen);
        status.Text = QaMatch.Active ? "" : Loc.T("tester.no_match");
    }

    /// <summary>Opens another panel in place of this one.</summary>
    void AddTool(Node content, string name, string key, Vector2 position, Vector2 size, Func<bool> allowed, Action open) =>
        tools.Add((Push(content, name, key, position, size, QaUi.Chosen, () =>
        {
            if (!QaMatch.Active || !allowed()) return;
            Hide();
            open();
        }, 19), allowed));

    void PaintIfShown()
    {
        if (IsShowing) Paint();
    }
}
