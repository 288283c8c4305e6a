using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Deals the opening hand large over the board, and lets the player keep it or draw a new one.</summary>
public sealed partial class MulliganView : Component
{
    const float PhoneGrowth = 1.2f;
    const float Darkness = 0.55f;

    static readonly Vector2 FloatCenter = new(960, 560);
    static readonly Vector2 RevealCenter = new(960, 900);
    static readonly Vector2 PileCardSize = new(100, 140);
    static readonly Vector2 SunkCardSize = new(80, 112);

    readonly List<CardView> floating = [];

    public event Action? KeepClicked;
    public event Action? RedrawClicked;

    public string Status { get; private set; } = "";
    public bool CanKeep { get; private set; }
    public bool CanRedraw { get; private set; }

    static float Growth => MobileUi.On ? PhoneGrowth : 1;
    static Vector2 FloatCardSize => new Vector2(140, 196) * Growth;
    static float FloatSpacing => 152 * Growth;
    static Vector2 RevealCardSize => new Vector2(90, 126) * Growth;
    static float RevealSpacing => 98 * Growth;

    bool IsShown => OverlayGroup is null || OverlayGroup.Alpha > 0.5f;

    public void SetStatus(string text)
    {
        Status = text;
        if (statusPlate is not null) statusPlate.Active = text != "";
        if (StatusText is not null) (StatusText.Text, StatusText.Font) = (text, Loc.CurrentFont());
    }

    public void ShowChoice(bool canKeep, bool canRedraw)
    {
        (CanKeep, CanRedraw) = (canKeep, canRedraw);
        ShowButton(KeepButton, KeepLabel, canKeep);
        ShowButton(RedrawButton, RedrawLabel, canRedraw);
    }

    public void HideChoice()
    {
        CanKeep = CanRedraw = false;
        foreach (var button in new[] { KeepButton, RedrawButton })
            if (button is not null) button.Node.Active = false;
    }

    public void Keep() => KeepClicked?.Invoke();

    public void Redraw() => RedrawClicked?.Invoke();

    /// <summary>Darkens the board and deals the hand from the deck into a row.</summary>
    public IEnumerator AnimateDraw(IReadOnlyList<CardInstance> cards, Vector2 deckCenter)
    {
        SetVisible(true);
        yield return Fade(0, Darkness, 0.18f);
        var targets = Row(cards.Count, FloatCenter, FloatSpacing);
        for (var i = 0; i < cards.Count; i++)
        {
            var view = Spawn(cards[i], deckCenter, PileCardSize, faceDown: true);
            floating.Add(view);
            StartRoutine(Deal(view, cards[i], deckCenter, targets[i]));
            yield return Wait.Seconds(0.09f);
        }
        yield return cards.Count > 0 ? Wait.Seconds(0.34f) : null;
    }

    /// <summary>Sends the hand back into the deck.</summary>
    public IEnumerator AnimateReturnToDeck(Vector2 deckCenter)
    {
        HideChoice();
        foreach (var view in floating.ToList())
        {
            if (!view.IsAlive()) continue;
            StartRoutine(Move(view.Node, CenterOf(view.Node), deckCenter, view.Node.Size, SunkCardSize, 0.26f));
            yield return Wait.Seconds(0.05f);
        }
        yield return Wait.Seconds(0.26f);
        Clear();
    }

    /// <summary>Sends these cards of the row under the deck, one after another.</summary>
    public IEnumerator AnimateBottom(IEnumerable<CardInstance> cards, Vector2 deckCenter)
    {
        HideChoice();
        foreach (var card in cards)
        {
            if (floating.Find(shown => shown.IsAlive() && shown.Instance == card) is not { } view) continue;
            view.BindCard(card, faceDown: true);
            yield return Move(view.Node, CenterOf(view.Node), deckCenter, view.Node.Size, SunkCardSize, 0.26f);
            floating.Remove(view);
            view.Node.Destroy();
        }
    }

    /// <summary>Sways the top of the deck to and fro.</summary>
    public IEnumerator AnimateShuffle(Vector2 deckCenter)
    {
        var back = Spawn(null, deckCenter, PileCardSize, faceDown: true).Node;
        var (left, right) = (deckCenter - new Vector2(16, 0), deckCenter + new Vector2(16, 0));
        for (var i = 0; i < 3; i++)
        {
            yield return Move(back, left, right, PileCardSize, PileCardSize, 0.08f);
            yield return Move(back, right, left, PileCardSize, PileCardSize, 0.08f);
        }
        back.Destroy();
        yield return null;
    }

    /// <summary>Moves the kept cards down into the hand and gives the board free again.</summary>
    public IEnumerator AnimateToHand(Vector2 handCenter)
    {
        HideChoice();
        var targets = Row(floating.Count, handCenter, 108);
        for (var i = 0; i < floating.Count; i++)
        {
            if (!floating[i].IsAlive()) continue;
            // A card that passes beneath the pointer isn't pointed at.
            floating[i].Node.GetOrAdd<Group>().BlocksPointer = false;
            StartRoutine(Move(floating[i].Node, CenterOf(floating[i].Node), targets[i], floating[i].Node.Size, PileCardSize, 0.3f));
        }
        yield return Fade(Darkness, 0, 0.3f);
        Clear();
        SetVisible(false);
    }

    /// <summary>Shows the player which cards the opponent gets to see.</summary>
    public IEnumerator AnimateRevealToOpponent(IReadOnlyList<CardInstance> cards)
    {
        ShowReveal(Loc.T("mulligan.revealed"), RevealCenter.Y + RevealCardSize.Y / 2);
        var places = Row(cards.Count, RevealCenter, RevealSpacing);
        var shown = new List<Node>();
        for (var i = 0; i < cards.Count; i++)
        {
            var node = Spawn(cards[i], places[i], RevealCardSize, faceDown: false).Node;
            if (RevealRow is not null)
            {
                node.SetParent(RevealRow);
                node.Position = places[i] - RevealCardSize / 2;
            }
            shown.Add(node);
        }
        yield return Wait.Seconds(1.6f);
        foreach (var node in shown) node.Destroy();
        HideReveal();
    }

    /// <summary>Shows the hand that the opponent has to reveal.</summary>
    /// <param name="hideAfter">Whether the overlay has nothing more to show; asked only if this opened it.</param>
    public IEnumerator ShowRivalReveal(IReadOnlyList<CardInstance>? cards, bool bothInMulligan, Func<bool>? hideAfter)
    {
        if (cards is not { Count: > 0 }) yield break;
        var wasVisible = IsShown;
        if (!wasVisible) SetVisible(true);
        var size = bothInMulligan ? FloatCardSize * 0.7f : FloatCardSize;
        var center = bothInMulligan ? FloatCenter + new Vector2(0, FloatCardSize.Y / 2 + 24 + size.Y / 2) : FloatCenter;
        var before = RevealLabel?.Text ?? "";
        ShowReveal(Loc.T("mulligan.rival_revealed"), center.Y + size.Y / 2);
        var places = Row(cards.Count, center, size.X + 10);
        var shown = cards.Select((card, i) => Spawn(card, places[i], size, faceDown: false).Node).ToList();
        yield return Wait.Seconds(2.2f);
        foreach (var node in shown) node.Destroy();
        if (RevealLabel is not null) RevealLabel.Text = before;
        HideReveal();
        if (!wasVisible && hideAfter?.Invoke() == true) SetVisible(false);
    }

    IEnumerator Deal(CardView view, CardInstance card, Vector2 from, Vector2 to)
    {
        yield return Move(view.Node, from, to, PileCardSize, FloatCardSize, 0.32f);
        if (!view.IsAlive()) yield break;
        view.BindCard(card, faceDown: false);
        view.OfferInspectionAbove();
    }

    static IEnumerator Move(Node card, Vector2 from, Vector2 to, Vector2 fromSize, Vector2 toSize, float duration)
    {
        for (var elapsed = 0f; elapsed < duration;)
        {
            yield return null;
            if (!card.IsAlive()) yield break;
            elapsed += Clock.Delta;
            var share = Math.Clamp(elapsed / duration, 0, 1);
            var eased = Motion.Smooth(share);
            card.Size = Vector2.Lerp(fromSize, toSize, eased);
            card.Position = Vector2.Lerp(from, to, eased) - card.Size / 2;
        }
    }

    IEnumerator Fade(float from, float to, float duration)
    {
        if (Dimmer is null) yield break;
        for (var elapsed = 0f; elapsed < duration;)
        {
            yield return null;
            elapsed += Clock.Delta;
            Dimmer.Color = Dimmer.Color.WithAlpha(from + (to - from) * Math.Clamp(elapsed / duration, 0, 1));
            ground?.Alpha = Dimmer.Color.A / Darkness;
        }
    }

    static Vector2[] Row(int count, Vector2 center, float spacing) =>
        [.. Enumerable.Range(0, count).Select(i => center + new Vector2((i - (count - 1) / 2f) * spacing, 0))];

    static Vector2 CenterOf(Node card) => card.Position + card.Size / 2;

    CardView Spawn(CardInstance? card, Vector2 center, Vector2 size, bool faceDown)
    {
        var view = CardPrefab(Layer ?? Node);
        var node = view.Node;
        (node.Pivot, node.AnchorMin, node.AnchorMax) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        (node.Size, node.Position) = (size, center - size / 2);
        if (card is null) view.BindBack(cheerBack: false, owner: null);
        else view.BindCard(card, faceDown);
        return view;
    }

    void Clear()
    {
        foreach (var view in floating)
            if (view.IsAlive()) view.Node.Destroy();
        floating.Clear();
    }
}
