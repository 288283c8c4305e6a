using System.Numerics;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class CardChooserView
{
    const float RaiseMarked = 26;
    const float ShownAlpha = 0.65f;
    const float UnfitAlpha = 0.45f;
    const string MarkName = "ChoiceMark";
    const int MostColumns = 9;
    const float ColumnStep = 170;

    static readonly Vector2 CardSize = new(140, 196);

    readonly Dictionary<CardInstance, CardView> cardViews = [];
    readonly Dictionary<CardInstance, Vector2> restPositions = [];
    readonly Dictionary<CardInstance, Label> orderLabels = [];
    readonly List<Node> spawned = [];

    IReadOnlyList<CardInstance> currentCandidates = [];
    Node? cardsNode;

    /// <summary>Whether the player can choose among cards now.</summary>
    public bool CardsOpen => DialogGroup is { Interactable: true } && currentCandidates.Count > 0 && maxCount > 0;

    /// <summary>The open question about cards, for somebody who answers in the player's place.</summary>
    internal PlayerChoiceSource.Request Question =>
        new() { Candidates = [.. currentCandidates], Min = minCount, Max = maxCount, Accept = accept, Details = details ?? new() };

    public bool OrderingCards => details is { Ordered: true };

    public bool ChoosingCheers => CardsOpen && currentCandidates.All(card => card.Definition.CardType == CardType.Cheer || card.CountsAsCheer);

    /// <summary>The question in words.</summary>
    public string AskedFor => TitleText?.Text ?? "";

    /// <summary>Whether all that is wanted has been marked, and only the button is left.</summary>
    public bool IsAnswered => marked.Count > 0 && marked.Count >= maxCount && IsValid();

    /// <summary>What the tutorial points at: the cards that can be chosen, then the button that confirms them.</summary>
    public IEnumerable<Node> TutorialTargets()
    {
        if (!CardsOpen) yield break;
        foreach (var (card, view) in IsAnswered ? [] : cardViews)
            if (currentCandidates.Contains(card) && !marked.Contains(card) && view.IsActive && view.Get<Button>() is { Interactable: true })
                yield return view.Node;
        if (marked.Count > 0 && ConfirmButton is { IsActive: true, Interactable: true }) yield return ConfirmButton.Node;
    }

    void ShowSource(CardInstance? source)
    {
        Write(statusText, "");
        if (source is not null) Lay([source], [source], onClick: null);
    }

    void Lay(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance>? shown, Action<CardInstance>? onClick)
    {
        List<CardInstance> cards = [.. shown is { Count: > 0 } ? shown : candidates];
        if (cards.Count == 0 || CardPrefab is null) return;
        EndReveal();
        if (information is not null && decisionController is not null && information.Controls(decisionController))
            permission = information.Reveal(cards);
        currentCandidates = candidates;

        var columns = Math.Min(cards.Count, MostColumns);
        var rows = (cards.Count + columns - 1) / columns;
        var withOrigins = cards.Any(card => details?.AttachmentOrigins.ContainsKey(card.InstanceId) == true);
        var rowHeight = withOrigins ? 360 : 252;
        cardsNode = new Node("ChoiceCards", content).Stretch();
        cardsNode.Pivot = Anchor.Top;
        spawned.Add(cardsNode);
        var below = (withOrigins ? 104 : 0) + (cards.Any(card => !candidates.Contains(card)) ? 44 : 0);
        var firstRow = rows == 1 ? 125 : 68;
        FitCards(new((columns - 1) * ColumnStep + CardSize.X + (rows == 1 && below > 0 ? 24 : 0), (rows - 1) * rowHeight + CardSize.Y + below), firstRow, mayScroll: rows > 1);

        for (var i = 0; i < cards.Count; i++)
        {
            var (row, column) = (i / columns, i % columns);
            var inRow = Math.Min(columns, cards.Count - columns * row);
            var place = new Vector2((column - (inRow - 1) / 2f) * ColumnStep, -firstRow - rowHeight * row);
            LayCard(cards[i], place, candidates.Contains(cards[i]), onClick, withOrigins);
        }
        ConfirmButton?.Node.SetAsLastChild();
        // Cards take their size with the layout; without it the first frame would show them small.
        Layout.Update();
    }

    /// <summary>Shows the cards as large as the field allows, on a ground of just their size.</summary>
    /// <param name="block">What they cover at their usual size.</param>
    /// <param name="firstRow">How far below their node's upper edge they begin.</param>
    void FitCards(Vector2 block, float firstRow, bool mayScroll)
    {
        // Above the cards there is room for a marked one and its button.
        const float Top = 64, Bottom = 32, Side = 36, Largest = 2.3f;
        var (field, margins) = (scroll!.Node.Rect.Size, new Vector2(2 * Side, Top + Bottom));
        var room = (field - margins) / block;
        var scale = Math.Min(room.X, mayScroll ? 1 : Math.Min(room.Y, Largest));
        var size = block * scale + margins;
        (ground!.Active, ground.Position, ground.Size) = (true, default, Vector2.Min(size, field));
        content!.Height = Math.Max(550, size.Y);
        cardsNode!.Scale = new(scale, scale, 1);
        cardsNode.Position = new(0, firstRow * scale - Top - (field.Y - ground.Height) / 2);
    }

    void LayCard(CardInstance card, Vector2 place, bool candidate, Action<CardInstance>? onClick, bool withOrigins)
    {
        var view = CardPrefab!(cardsNode!);
        var node = view.Node;
        if (node.Get<Interaction.HandCardDragger>() is { } dragger) dragger.Enabled = false;
        (node.AnchorMin, node.AnchorMax, node.Pivot) = (Anchor.Top, Anchor.Top, Anchor.Top);
        (node.Size, node.Position) = (CardSize, place);
        if (information is not null) view.BindProjected(card, information);
        else view.BindCard(card, faceDown: false);

        var group = node.GetOrAdd<Group>();
        (group.Alpha, group.BlocksPointer) = (candidate ? 1 : ShownAlpha, true);
        if (candidate && onClick is not null)
        {
            node.GetOrAdd<Button>().Click = () =>
            {
                if (!IsOver) onClick(card);
            };
            view.SetPlayable(true);
            if (details is not { Ordered: true }) AddMark(node);
        }
        view.OfferInspectionAbove(cardsNode!.Scale.X);
        view.SetHighlighted(marked.Contains(card));
        cardViews[card] = view;
        restPositions[card] = place;

        if (details?.AttachmentOrigins.GetValueOrDefault(card.InstanceId) is { } origin) DrawAttachmentOrigin(node, origin, isMine: information?.Controls(card.Owner) != false);
        if (details is { Ordered: true }) orderLabels[card] = OrderLabel(node);
        if (!candidate) DrawExclusion(node, card, withOrigins ? -120 : -20);
        spawned.Add(node);
    }

    void DrawAttachmentOrigin(Node card, AttachmentChoiceOrigin origin, bool isMine)
    {
        var panel = new Node("AttachmentOrigin", card) { AnchorMin = Anchor.Bottom, AnchorMax = Anchor.Bottom, Pivot = Anchor.Top, Position = new(0, -8), Size = new(164, 92) };
        panel.Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, new(0.015f, 0.025f, 0.05f, 0.96f), false));
        var text = new Node("Holder", panel).Stretch(4, 3, 4, 3).Write(16, TextAlignment.UpperCenter).Fit(14);
        text.RichText = false;
        var level = origin.HolderDefinition is { } holder ? KindNames.Of(holder.BloomLevel) : "";
        text.Text = Loc.T("chooser.attachment_origin", PlaceNames.Of(origin.Position), CardText.Name(origin.HolderDefinition), level, origin.HolderDefinition?.CardNumber,
            Loc.T(isMine ? "rps.you" : "rps.opponent"));
    }

    /// <summary>The tick on a card that the player has marked.</summary>
    static void AddMark(Node card)
    {
        var mark = new Node(MarkName, card) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopLeft, Size = new(36, 36), Active = false };
        // As large on an enlarged card as on a small one: it would reach out of the field.
        mark.Scale = new(1 / card.Parent!.Scale.X);
        mark.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(18), PictureType.Sliced, Style.Act, false));
        new Node("Tick", mark).Stretch().Write(22, bold: true).Text = "✔";
    }

    static Label OrderLabel(Node card)
    {
        var place = new Node("ChoiceOrder", card) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopLeft, Position = new(0, 20), Size = new(40, 28) };
        var label = place.Write(22, color: new(1, 0.82f, 0.3f), bold: true);
        place.Add<Outline>(outline => (outline.Color, outline.Offset) = (Style.Night, new(2, -2)));
        return label;
    }

    void DrawExclusion(Node card, CardInstance excluded, float y)
    {
        var place = new Node("ChoiceExcluded", card) { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.BottomRight, Position = new(0, y), Size = new(0, 36) };
        var label = place.Write(16, color: new(1, 0.83f, 0.65f)).Fit(10);
        label.Text = details?.Exclusions.GetValueOrDefault(excluded.InstanceId) is { Length: > 0 } reason ? ChoiceText.Show(reason) : Loc.T("chooser.ineligible");
    }
}
