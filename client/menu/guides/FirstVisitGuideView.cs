using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Dims everything but one element of the screen, and explains it on a card beside it.</summary>
public sealed class FirstVisitGuideView
{
    internal const int Order = 6000;
    const float Room = 8;
    const float Gap = 18;
    const float Margin = 12;
    const float EdgeWidth = 3;

    static readonly Color CardColor = new(0.035f, 0.035f, 0.075f, 0.98f);
    static readonly Color ButtonColor = new(0.16f, 0.17f, 0.27f);

    readonly Canvas canvas;
    readonly Node[] shades;
    readonly Node[] edges;
    readonly Node card;
    readonly Label title;
    readonly Label body;
    readonly Button previous;
    readonly Button next;
    readonly Button skip;
    readonly Label[] captions;

    /// <param name="back">What the first of the three buttons does; the others follow.</param>
    public FirstVisitGuideView(Action back, Action forward, Action skip)
    {
        Root = new("FirstVisitGuide");
        canvas = Root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
        shades = [.. Enumerable.Range(0, 4).Select(i => Plain($"Dim{i}", Color.Black.WithAlpha(0.48f)))];
        edges = [.. Enumerable.Range(0, 4).Select(i => Plain($"Highlight{i}", Color.White))];
        card = new Node("Explanation", Root).Surface(CardColor);
        title = Text("Title", 25, bold: true);
        body = Text("Body", 24, bold: false);
        (previous, next, this.skip) = (AddButton("Previous", back, out var before), AddButton("Next", forward, out var after), AddButton("Skip", skip, out var leave));
        captions = [before, after, leave];
        Hide();
    }

    public Node Root { get; }

    /// <summary>What no notch covers, in units of the guide's own surface.</summary>
    public Rect View => Surface(App.Screen.SafeArea);

    /// <param name="practical">The player has to do something before it goes on.</param>
    /// <param name="final">This is the last step.</param>
    public void Show(Node? target, string heading, string explanation, bool practical, bool canBack, bool final)
    {
        SetActive(true);
        foreach (var label in captions.Append(title).Append(body)) label.Font = Loc.CurrentFont();
        title.Text = heading;
        body.Text = practical ? $"{explanation}\n\n{Loc.T("guide.perform_action")}" : explanation;
        (captions[0].Text, captions[1].Text, captions[2].Text) = (Loc.T("guide.previous"), Loc.T(final ? "guide.finish" : "guide.next"), Loc.T("guide.skip"));
        (previous.Interactable, next.Interactable) = (canBack, !practical);

        var surface = App.Screen.Size / canvas.Scale;
        var window = target is null ? new(surface / 2, Vector2.Zero) : WindowAround(target, surface);
        Dim(window, surface);
        Highlight(window, target is not null);
        PlaceCard(window);
    }

    public void Hide() => SetActive(false);

    void SetActive(bool on)
    {
        card.Active = on;
        foreach (var piece in shades) piece.Active = on;
        foreach (var piece in edges) piece.Active = on;
    }

    /// <summary>Where a card of this size covers the window least: right, left, above or below.</summary>
    internal static Vector2 PlaceBeside(Rect window, Rect view, Vector2 size)
    {
        var (low, high) = (view.Min + new Vector2(Margin), view.Max - size - new Vector2(Margin));
        var centered = window.Center - size / 2;
        Vector2[] places =
        [
            new(window.Max.X + Gap, centered.Y), new(window.X - Gap - size.X, centered.Y),
            new(centered.X, window.Max.Y + Gap), new(centered.X, window.Y - Gap - size.Y),
        ];
        return places.Select(place => Vector2.Max(low, Vector2.Min(place, high))).MinBy(place => Covered(new(place, size), window));
    }

    static float Covered(Rect card, Rect window)
    {
        var shared = Vector2.Min(card.Max, window.Max) - Vector2.Max(card.Min, window.Min);
        return MathF.Max(shared.X, 0) * MathF.Max(shared.Y, 0);
    }

    Rect WindowAround(Node target, Vector2 surface)
    {
        var seen = Surface(target.Get<StageScreenGraphic>()?.SeenRect ?? target.ScreenRect()).Grown(Room);
        return Rect.Between(Vector2.Clamp(seen.Min, Vector2.Zero, surface), Vector2.Clamp(seen.Max, Vector2.Zero, surface));
    }

    Rect Surface(Rect pixels) => new(pixels.Min / canvas.Scale, pixels.Size / canvas.Scale);

    void Dim(Rect window, Vector2 surface)
    {
        Put(shades[0], 0, 0, surface.X, window.Y);
        Put(shades[1], 0, window.Max.Y, surface.X, surface.Y - window.Max.Y);
        Put(shades[2], 0, window.Y, window.X, window.Height);
        Put(shades[3], window.Max.X, window.Y, surface.X - window.Max.X, window.Height);
    }

    void Highlight(Rect window, bool hasTarget)
    {
        var accent = SelectedTalentTheme.Accent;
        title.Color = Color.Lerp(accent, Color.White, 0.48f);
        foreach (var edge in edges) (edge.Active, edge.Get<Picture>()!.Color) = (hasTarget, title.Color);
        Put(edges[0], window.X, window.Y, window.Width, EdgeWidth);
        Put(edges[1], window.X, window.Max.Y - EdgeWidth, window.Width, EdgeWidth);
        Put(edges[2], window.X, window.Y, EdgeWidth, window.Height);
        Put(edges[3], window.Max.X - EdgeWidth, window.Y, EdgeWidth, window.Height);
    }

    void PlaceCard(Rect window)
    {
        var view = View;
        var size = new Vector2(MathF.Min(view.Width - 32, 630), MathF.Min(view.Height - 24, 330));
        var place = PlaceBeside(window, view, size);
        Put(card, place.X, place.Y, size.X, size.Y);
        Put(title.Node, 22, size.Y - 62, size.X - 44, 46);
        Put(body.Node, 22, 78, size.X - 44, MathF.Max(size.Y - 146, 16));
        var width = (size.X - 64) / 3;
        Put(previous.Node, 16, 16, width, 48);
        Put(next.Node, width + 32, 16, width, 48);
        Put(skip.Node, 2 * width + 48, 16, width, 48);
    }

    internal static void Put(Node node, float x, float y, float width, float height) => node.Place(Anchor.BottomLeft, new(x, y), new(width, height));

    Node Plain(string name, Color color)
    {
        var node = new Node(name, Root);
        node.Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (color, false));
        return node;
    }

    Label Text(string name, float size, bool bold) => new Node(name, card).Write(size, TextAlignment.UpperLeft, Color.White, bold).Fit(16);

    Button AddButton(string name, Action click, out Label caption)
    {
        var button = new Node(name, card).AddButton(out caption, 21, ButtonColor);
        button.Click = click;
        return button;
    }
}
