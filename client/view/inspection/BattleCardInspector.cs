/*
 * Keeps a single inspector, made on first use at the root above the caller's canvas, then shown
 * and hidden without being rebuilt. Show and ShowLoggedDefinition note where the card comes from
 * and then call Open, which fills picture, text and strip and starts the entrance. While it is
 * open, OnUpdate lets Follow compare the board with what is shown and refresh, reopen or hide it;
 * a card from the log has no view and is not followed. Hide clears the state but leaves the nodes
 * and the component enabled.
 */
using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>Shows one card of the match large, with everything that it says and what lies with it. It follows the board while it is open.</summary>
public sealed partial class BattleCardInspector : Component
{
    const float EntranceSeconds = 0.22f;
    const double RefreshSeconds = 0.3;

    static BattleCardInspector? instance;

    /// <summary>
    /// Tokens of the visible cards in their order when the strip was last built; AttachedChanged
    /// compares against them.
    /// </summary>
    readonly List<string> attachedSnapshot = [];

    /// <summary>
    /// The card being read, which may be one from the strip, while stack remains that of the
    /// observed view.
    /// </summary>
    CardDefinition? definition;
    VisibleStack? stack;
    CardView? observedView;
    double nextRefresh;
    Routine? entrance;
    bool loggedDefinition;
    /// <summary>
    /// Set while a card of the strip is read, so that Follow does not take the difference from the
    /// top card for a bloom.
    /// </summary>
    bool inspectingAttachment;

    /// <summary>
    /// Pointer blocking, not alpha, tells whether it is open, so it counts as open from the first
    /// moment of the fade.
    /// </summary>
    public static bool IsOpen => instance.IsAlive() && instance.group.BlocksPointer;

    /// <summary>Opens a card of the board, if the player may see it.</summary>
    public static void Show(CardView? view)
    {
        // Resolve stands last because it may create the inspector; a card that may not be
        // inspected creates nothing.
        if (!view.IsAlive() || view.IsPresentationBusy || !view.CanInspect || Resolve(view.Node.GetInParents<Canvas>()) is not { } inspector) return;
        (inspector.observedView, inspector.loggedDefinition) = (view, false);
        inspector.Open(view.Definition, view.InspectionStack);
    }

    /// <summary>Opens a card that the game log names.</summary>
    public static void ShowLoggedDefinition(Canvas? canvas, CardDefinition? definition)
    {
        if (definition is null || Resolve(canvas) is not { } inspector) return;
        (inspector.observedView, inspector.loggedDefinition) = (null, true);
        inspector.Open(definition, null);
    }

    public static void CloseCurrent()
    {
        if (IsOpen) instance!.Hide();
    }

    static BattleCardInspector? Resolve(Canvas? canvas)
    {
        // A living inspector is used again even when the call names another canvas.
        if (instance.IsAlive()) return instance;
        if (canvas is null) return null;
        var root = canvas.Node;
        while (root.Parent is { } parent) root = parent;
        return instance = new Node(nameof(BattleCardInspector), root).Stretch().Add<BattleCardInspector>();
    }

    protected override void OnCreated()
    {
        Build();
        // Held until destruction, while the status marks are heard only while enabled.
        Loc.Changed += RefreshLanguage;
        SetVisible(false);
    }

    protected override void OnEnabled() => CardStatusMarks.Changed += RefreshText;

    protected override void OnDisabled() => CardStatusMarks.Changed -= RefreshText;

    protected override void OnDestroyed()
    {
        Loc.Changed -= RefreshLanguage;
        if (instance == this) instance = null;
    }

    protected override void OnUpdate()
    {
        if (IsOpen && instance == this && !loggedDefinition && EffectWorker.StateIsReadable) Follow();
    }

    void Open(CardDefinition? card, VisibleStack? seen)
    {
        if (card is null) return;
        inspectingAttachment = false;
        (definition, stack) = (card, seen);
        surface.Enabled = true;
        var cheer = card.CardType == CardType.Cheer;
        // A function rather than a sprite: each time it runs it asks the view for its back, and
        // falls back to the common back for the card's type once the view is gone.
        flip.ShowLive(() => observedView.IsAlive() ? observedView.PreviewBack(cheer) : cheer ? CardArtLibrary.CheerBack : CardArtLibrary.CardBack);
        RefreshLanguage();
        RebuildAttached();
        // The new text needs its final height before the scroll position is set.
        Layout.Update();
        textScroll.VerticalPosition = 1;
        Node.SetAsLastChild();
        SetVisible(true);
        CardMenuView.Current?.Close();
        CardPreviewView.Clear();
        StackStatsView.Hide();
        // Two entrances at once would both write alpha and scale.
        entrance?.Stop();
        entrance = StartRoutine(Enter());
    }

    /// <summary>
    /// Fades and grows the window over 0.22 seconds of unscaled time; an eased value of 0.5 gives
    /// alpha 0.5 and scale 0.97. The end is tested after writing, so the last step lands on a share
    /// of exactly 1.
    /// </summary>
    IEnumerator Enter()
    {
        for (var elapsed = 0f; ; elapsed += Clock.UnscaledDelta)
        {
            var share = Math.Clamp(elapsed / EntranceSeconds, 0, 1);
            var eased = Motion.Smooth(share);
            group.Alpha = eased;
            window.Scale = new(0.94f + 0.06f * eased);
            if (share >= 1) yield break;
            yield return null;
        }
    }

    /// <summary>Keeps up with the board: the member blooms, cards come and go, the card is hidden.</summary>
    void Follow()
    {
        if (observedView is not { CanInspect: true } view || !view.IsAlive() || !view.Node.IsActive)
        {
            Hide();
            return;
        }
        // The check above runs on each followed frame, the costlier comparison below only every
        // 0.3 seconds.
        if (Clock.UnscaledTime < nextRefresh) return;
        nextRefresh = Clock.UnscaledTime + RefreshSeconds;
        stack = view.InspectionStack;
        if (stack is null) return;
        // The count is tested first, so that Top is not asked of an empty stack.
        if (stack.Cards.Count == 0 || !stack.Top.Visible)
        {
            Hide();
            return;
        }
        // Another top card, as after a bloom, opens the inspector afresh. A player who is reading
        // an attachment is not pulled away.
        if (!inspectingAttachment && stack.Top.DefinitionId != definition?.Id)
        {
            Open(view.Definition, stack);
            return;
        }
        if (AttachedChanged())
        {
            RebuildAttached();
            // The attachment being read has left or is hidden, so the view goes back to the
            // member.
            if (inspectingAttachment && !SeenCards().Any(card => card.DefinitionId == definition?.Id))
            {
                Open(view.Definition, stack);
                return;
            }
        }
        // Runs even when the cards are the same, since the member's values can change without
        // them.
        RefreshText();
    }

    IEnumerable<VisibleCard> SeenCards() => stack is null ? [] : stack.Cards.Concat(stack.Attached).Where(card => card.Visible);

    /// <summary>
    /// Order counts: the same cards in another order are a change too.
    /// </summary>
    bool AttachedChanged() => !SeenCards().Select(card => card.Token).SequenceEqual(attachedSnapshot);

    void RebuildAttached()
    {
        attachedSnapshot.Clear();
        attachedContent.DestroyChildren();
        foreach (var seen in SeenCards())
        {
            // Noted even when the catalog has no such card; otherwise AttachedChanged would report
            // a change at each check.
            attachedSnapshot.Add(seen.Token);
            if (CardCatalog.Variant(seen.CardNumber, seen.DefinitionId!.Value) is { } card) AddAttached(card);
        }
        // A single entry would only repeat the card already shown large, so the strip appears from
        // two on.
        attachments.Active = attachedSnapshot.Count > 1;
    }

    void Read(CardDefinition card)
    {
        (definition, inspectingAttachment) = (card, true);
        flip.ResetFace();
        RefreshLanguage();
        Layout.Update();
        textScroll.VerticalPosition = 1;
    }

    void RefreshLanguage()
    {
        if (definition is not { } card) return;
        CardArtBinding.Bind(art, card, thumbnail: false, priority: 3, _ =>
        {
            // The picture may arrive after the player has moved on to another card; then it must
            // not bind the old one.
            if (definition == card) surface.Bind(card, hidden: false);
        });
        // Binds at once, without waiting for the picture; the callback binds again because the
        // surface picks its profile by the loaded sprite.
        surface.Bind(card, hidden: false);
        title.Font = info.Font = closeLabel.Font = Loc.CurrentFont();
        title.Text = string.IsNullOrEmpty(card.Rarity) ? CardText.Name(card) : $"{CardText.Name(card)}  ·  {card.Rarity}";
        closeLabel.Text = Loc.T("common.close");
        RefreshText();
    }

    void RefreshText()
    {
        // Hide leaves the component enabled, so events still arrive; the cleared definition stops
        // them here.
        if (definition is null) return;
        if (observedView is not null && !(observedView.IsAlive() && observedView.CanInspect))
        {
            Hide();
            return;
        }
        // Live values belong only to the view's own card; an attachment or a card from the log is
        // shown as printed.
        var live = observedView?.Definition == definition ? observedView?.Stack : null;
        CardInfoGraphicView.Show(info, definition, live, scrollContent: true, expanded: true);
    }

    void Hide()
    {
        entrance?.Stop();
        SetVisible(false);
        flip.Clear();
        surface.SetHovered(false);
        surface.Enabled = false;
        (loggedDefinition, observedView, definition, stack) = (false, null, null, null);
        attachedSnapshot.Clear();
        CardArtBinding.Clear(art);
        title.Text = info.Text = "";
    }

    /// <summary>
    /// Works through the group alone. The node stays active, so OnUpdate still runs and relies on
    /// IsOpen.
    /// </summary>
    void SetVisible(bool on) => (group.Alpha, group.Interactable, group.BlocksPointer) = (on ? 1 : 0, on, on);
}
