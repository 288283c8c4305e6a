/*
 * Runs the scene's card preview through static calls: Resolve finds the view, and Preview either
 * fills it through Show or empties it through Hide. Show sets art, name and the row of attached
 * cards, then passes the text to CardInfoGraphicView. The shown card and stack are remembered, so
 * that a change of status marks can refresh the text without a new Preview. While an overlay is
 * open, RaiseOverlays keeps the view on top and Show moves it away from the pointer.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Shows the card under the pointer large, with its text and, for a member, what lies with her.</summary>
public sealed partial class CardPreviewView : Component
{
    public const float AttachedW = 41;
    public const float AttachedH = 57;
    const float AttachedGap = 5;

    /// <summary>
    /// The row is 57 high and starts 9 above the page's lower edge, so it ends at 66; 74 leaves 8
    /// free between it and the text.
    /// </summary>
    const float TextBottom = 12, TextBottomAboveRow = 74;

    static readonly Color Buried = new(0.62f, 0.62f, 0.68f);
    static CardPreviewView? instance;

    CardDefinition? shownDefinition;
    VeskamemStack? shownStack;
    /// <summary>
    /// The place among the siblings before lifting; -1 means that the view isn't lifted.
    /// </summary>
    int homeIndex = -1;

    /// <summary>A further line for a card's text, such as what testers say of it.</summary>
    public static Func<CardDefinition, string?>? ExtraLine { get; set; }

    // What the scene supplies.
    public Node Panel { get; set; } = null!;
    public Picture? Art { get; set; }
    public Label? NameText { get; set; }
    public Node InfoPanel { get; set; } = null!;
    public Label? InfoText { get; set; }
    public Node AttachedRow { get; set; } = null!;

    public static void Preview(CardDefinition? card, VeskamemStack? stack)
    {
        if (Resolve() is not { } view) return;
        if (card is null) view.Hide();
        else view.Show(card, stack);
    }

    public static void Clear() => Resolve()?.Hide();

    /// <summary>Moves the shown text by what the wheel has turned.</summary>
    public static void Scroll(float delta)
    {
        if (Resolve() is { shownDefinition: not null } view) view.InfoText?.Get<CardInfoGraphicView>()?.Scroll(delta);
    }

    /// <summary>Lifts the panel above an overlay that has opened, or puts it back.</summary>
    public static void RaiseOverlays(bool raise)
    {
        if (Resolve() is not { } view) return;
        if (raise)
        {
            // Kept from the first lift only: a second one would store the top place, and the view
            // could never go back.
            if (view.homeIndex < 0) view.homeIndex = view.Node.Index;
            view.Node.SetAsLastChild();
            return;
        }
        if (view.homeIndex < 0) return;
        view.Node.Index = view.homeIndex;
        view.homeIndex = -1;
        // Show may have moved the panels to the right while lifted. On a phone their place comes
        // from the mobile layout instead.
        if (!MobileUi.On) view.Side(Anchor.TopLeft);
        view.Hide();
    }

    /// <summary>
    /// Looks again once the known view is gone, among inactive nodes too; the result is null when
    /// the scene has none.
    /// </summary>
    public static CardPreviewView? Resolve() =>
        instance.IsAlive() ? instance : instance = Scenes.FindAll<CardPreviewView>(includeInactive: true).FirstOrDefault();

    protected override void OnCreated()
    {
        instance = this;
        ConfigureMobileLayout();
        Hide();
    }

    protected override void OnEnabled()
    {
        CardStatusMarks.Changed += LayOutText;
        mobileViewport = Node.GetInParents<BoardFitter>();
        if (mobileViewport is not null) mobileViewport.ViewportChanged += ConfigureMobileLayout;
    }

    protected override void OnDisabled()
    {
        CardStatusMarks.Changed -= LayOutText;
        // Uses the viewport stored on enabling, so the handler leaves the same object that it
        // joined.
        if (mobileViewport is not null) mobileViewport.ViewportChanged -= ConfigureMobileLayout;
    }

    protected override void OnDestroyed()
    {
        // Another view may have registered since, and it must stay known.
        if (instance == this) instance = null;
    }

    void Show(CardDefinition card, VeskamemStack? stack)
    {
        (shownDefinition, shownStack) = (card, stack);
        Panel.Active = true;
        if (homeIndex >= 0 && !MobileUi.On) KeepOffPointer();
        // Shared with the callback below. If the sprite arrives at once, the name is already
        // decided further down; if it comes later, the callback corrects the name then.
        var hasArt = false;
        if (Art is not null)
        {
            Art.Node.Active = true;
            if (Art.Get<CardSurface25D>() is not { } surface)
            {
                surface = Art.Node.Add<CardSurface25D>();
                surface.Setup(Art, null);
            }
            surface.Bind(card, hidden: false);
            CardArtBinding.Bind(Art, card, thumbnail: false, priority: 3, sprite =>
            {
                hasArt = sprite is not null;
                // Bound again, because the first time the sprite hadn't arrived yet.
                surface.Bind(card, hidden: false);
                if (NameText is not null) NameText.Node.Active = !hasArt;
            });
        }
        if (NameText is not null)
        {
            NameText.Text = CardText.Name(card);
            NameText.Node.Active = !hasArt;
        }
        InfoPanel.Active = true;
        // Has to come before the text: it decides whether the row is active, and the text's lower
        // edge depends on that.
        ShowAttached(stack);
        if (InfoText is null) return;
        InfoText.Node.OffsetMin = InfoText.Node.OffsetMin with { Y = AttachedRow.Active ? TextBottomAboveRow : TextBottom };
        LayOutText();
    }

    /// <summary>
    /// Also runs when status marks change with nothing shown; the card is null then, and the call
    /// does nothing.
    /// </summary>
    void LayOutText() => CardInfoGraphicView.Show(InfoText, shownDefinition, shownStack, scrollContent: false, expanded: false);

    void Hide()
    {
        (shownDefinition, shownStack) = (null, null);
        // Only the parts are switched off. The view's own node stays active and keeps listening
        // for changes.
        Panel.Active = InfoPanel.Active = AttachedRow.Active = false;
    }

    void ShowAttached(VeskamemStack? stack)
    {
        AttachedRow.DestroyChildren();
        // Stays off until Add puts the first card in, so an empty row takes no room from the text.
        AttachedRow.Active = false;
        if (stack is null) return;
        // The last card is the member herself, already shown large. Those under her follow from
        // the top down, darkened, and then the attached cards in full colour.
        foreach (var card in stack.Cards.SkipLast(1).Reverse()) Add(card.Definition, Buried);
        foreach (var card in stack.Attached) Add(card.Definition, Color.White);
        // Many cards overlap rather than leave the panel.
        var gaps = Math.Max(1, AttachedRow.Children.Count - 1);
        // In a row 350 wide, ten cards leave nine gaps: (350 - 41) / 9 - 41 is about -6.7, so they
        // overlap by that much. Three cards would have far more room and get the usual 5.
        AttachedRow.Get<RowLayout>()!.Spacing = Math.Min(AttachedGap, (AttachedRow.Rect.Width - AttachedW) / gaps - AttachedW);
    }

    void Add(CardDefinition? card, Color tint)
    {
        if (card is null) return;
        AttachedRow.Active = true;
        var picture = new Node(card.CardNumber ?? "", AttachedRow) { Size = new Vector2(AttachedW, AttachedH) }.Add<Picture>(picture =>
            (picture.Color, picture.PreserveAspect, picture.PointerTarget) = (tint, true, false));
        CardArtBinding.WithFoil(picture, card, thumbnail: true, priority: 2);
    }
}
