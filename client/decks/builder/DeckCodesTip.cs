/*
 * Shows a notice about deck codes, which ShowOnce opens by itself only until a flag is saved in
 * the preferences. Show builds one node with its canvas on first use and wakes the same one
 * afterwards, since the close button merely deactivates it. OnCreated makes the labels empty; Show
 * writes their texts on each opening, so they follow the language of that moment.
 */
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Explains deck codes, the first time that the player comes to the shelf of decks.</summary>
public sealed class DeckCodesTip : Component
{
    const string SeenKey = "veskatcg.builder.codes_tip";
    const int Order = 860;

    static readonly Color Paper = new(0.05f, 0.07f, 0.18f, 0.97f);
    static readonly Color Heading = new(0.96f, 0.84f, 0.5f);

    static DeckCodesTip? instance;

    Label title = null!;
    Label body = null!;
    Label close = null!;

    /// <summary>Whoever closes the game while it is open has seen it, too.</summary>
    public static void ShowOnce()
    {
        if (App.Preferences.GetInt(SeenKey) == 1) return;
        App.Preferences.Set(SeenKey, 1);
        App.Preferences.Save();
        Show();
    }

    public static void Show()
    {
        // A static field can outlast the node it refers to, so this asks for a living instance
        // rather than for one that is not null.
        if (!instance.IsAlive())
        {
            var node = new Node(nameof(DeckCodesTip));
            Scenes.Keep(node);
            node.Add<Canvas>(canvas => canvas.SortingOrder = Order);
            // OnCreated must have run before the writing below, because it assigns the three
            // labels.
            instance = node.Add<DeckCodesTip>();
        }
        instance.Node.Active = true;
        Write(instance.title, "builder.codes_tip_title");
        Write(instance.body, WebDemo.Active ? "builder.codes_tip_web" : "builder.codes_tip_full");
        Write(instance.close, "builder.codes_tip_ok");
    }

    protected override void OnCreated()
    {
        new Node("Veil", Node).Stretch().Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.65f));
        var box = new Node("Box", Node).Place(Anchor.Center, default, new(1000, 520)).Surface(Paper);
        title = new Node("Title", box).Place(Anchor.Top, new(0, -28), new(920, 50)).Write(32, color: Heading, bold: true);
        body = new Node("Body", box).Place(Anchor.Top, new(0, -104), new(880, 300)).Write(26, TextAlignment.UpperLeft, Color.White.WithAlpha(0.92f)).Fit(15);
        body.LineSpacing = 1.15f;
        var button = new Node("Close", box).Place(Anchor.Bottom, new(0, 28), new(260, 60)).AddButton(out close, color: Style.Act);
        button.Click = () => Node.Active = false;
    }

    /// <summary>
    /// Sets text and font together, so that a new language is not left in the font of the last one.
    /// </summary>
    static void Write(Label label, string key) => (label.Text, label.Font) = (Loc.T(key), Loc.CurrentFont());
}
