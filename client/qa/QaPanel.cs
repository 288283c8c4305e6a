using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Qa;

/// <summary>A testers' panel above every scene, hidden until somebody opens it. It follows the player's language.</summary>
public abstract class QaPanel : Component
{
    readonly List<(Label Label, string Key)> labels = [];

    public bool IsShowing => Layer is { Active: true };

    /// <summary>Everything that is to be seen, 1920 by 1080.</summary>
    protected Node Layer { get; private set; } = null!;

    public virtual void Hide() => Layer.Active = false;

    /// <summary>The one panel of its kind, made when it is first wanted.</summary>
    protected static T Single<T>(ref T? instance, int order) where T : QaPanel, new()
    {
        if (instance.IsAlive()) return instance!;
        instance = QaUi.NewCanvas(typeof(T).Name, order).Add<T>();
        instance.Layer = QaUi.Stage(instance.Node, "Layer");
        instance.Layer.Active = false;
        instance.Build();
        return instance;
    }

    protected abstract void Build();

    /// <summary>Shows what is so now.</summary>
    protected abstract void Paint();

    protected void Open()
    {
        Layer.Active = true;
        Relabel();
    }

    protected void Relabel()
    {
        foreach (var (label, key) in labels) label.Text = Loc.T(key);
        QaUi.Refont(Layer);
        Paint();
    }

    /// <summary>Keeps a text in the player's language.</summary>
    protected Label Track(Label label, string key)
    {
        labels.Add((label, key));
        label.Text = Loc.T(key);
        return label;
    }

    protected Label Text(Node parent, string name, string key, float size, Vector2 position, Vector2 area, Color? color = null, bool bold = false) =>
        Track(QaUi.Label(parent, name, "", size, position, area, color, bold), key);

    protected Button Push(Node parent, string name, string key, Vector2 position, Vector2 size, Color fill, Action? click, float fontSize)
    {
        var button = QaUi.Push(parent, name, "", position, size, fill, click, fontSize);
        Track(QaUi.LabelOf(button), key);
        return button;
    }

    /// <summary>A dark veil that keeps clicks from the board, and the panel's box on it.</summary>
    protected Node AddBox(Vector2 position, Vector2 size, float veil)
    {
        QaUi.Box(Layer, "Dim", new(-400, 400), QaUi.Screen + new Vector2(800), new(0.01f, 0.02f, 0.05f, veil));
        return QaUi.Box(Layer, "Box", position, size, QaUi.Panel, outlined: true);
    }

    protected override void OnEnabled() => Loc.Changed += OnLanguage;

    protected override void OnDisabled() => Loc.Changed -= OnLanguage;

    void OnLanguage()
    {
        if (IsShowing) Relabel();
    }
}
