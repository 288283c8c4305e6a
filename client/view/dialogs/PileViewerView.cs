using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Shows every card of a pile, the top one first.</summary>
public sealed partial class PileViewerView : Component
{
    public const float CardW = 96;
    public const float CardH = 134;

    static PileViewerView? instance;

    // What the scene supplies.
    public Node? Panel { get; set; }
    public Label? Title { get; set; }
    public Node? Content { get; set; }
    public Button? CloseButton { get; set; }

    public bool IsOpen => Panel is { Active: true };

    public static void Show(string heading, IReadOnlyList<CardInstance>? cards)
    {
        if (Resolve() is not { } viewer) return;
        if (cards is not { Count: > 0 }) viewer.Hide();
        else viewer.Fill(heading, cards);
    }

    public void Hide()
    {
        if (Panel is not null) Panel.Active = false;
        CardPreviewView.RaiseOverlays(false);
    }

    public void Close() => Hide();

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }

    static PileViewerView? Resolve() =>
        instance.IsAlive() ? instance : instance = Scenes.Find<PileViewerView>(includeInactive: true);

    void Fill(string heading, IReadOnlyList<CardInstance> cards)
    {
        if (Panel is not null) Panel.Active = true;
        FitPanel(cards.Count);
        CardPreviewView.RaiseOverlays(true);
        if (Title is not null) Title.Text = FormattableString.Invariant($"{heading}  ({cards.Count})");
        if (Content is null) return;
        foreach (var old in Content.Children) old.Active = false;
        Content.DestroyChildren();
        if (Content.GetInParents<ScrollView>() is { } scroll) scroll.VerticalPosition = 1;
        for (var i = cards.Count - 1; i >= 0; i--)
        {
            if (cards[i]?.Definition is not { } card) continue;
            var node = new Node(card.CardNumber ?? "", Content) { Size = new Vector2(CardW, CardH) };
            var picture = node.Add<Picture>(art => art.PreserveAspect = true);
            CardArtBinding.WithFoil(picture, card, thumbnail: true, priority: 1);
            node.Add<PreviewOnHover>(hover => hover.Definition = card);
        }
    }
}
