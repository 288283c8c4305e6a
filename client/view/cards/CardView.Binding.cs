/*
 * Puts a card, a member, a pile or a bare back into the view. Each way in first chooses the back,
 * forgets the readers of the previous binding and records what is shown; ShowDefinition then
 * resets the marks and shows the face or the back. Whatever belongs to one kind of binding, such
 * as damage, cheers, resting or a pile's count, has to come after that reset, or it would be wiped
 * out.
 */
using System.Globalization;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

public sealed partial class CardView
{
    const float StatusMarkSize = 22;

    PileDepthGraphic? pileDepth;

    /// <summary>Shows one card; without one, nothing.</summary>
    public void BindCard(CardInstance? card, bool faceDown, bool cheerBack = false)
    {
        // A cheer card gets the cheer back even if the caller did not ask for it.
        SetBack(cheerBack || card?.Definition.CardType == CardType.Cheer, card?.Owner);
        ForgetReaders();
        // A face-down card keeps its key, while Instance becomes null, so readers of Instance
        // learn nothing of it.
        PresentationKey = card is null ? null : $"card:{card.InstanceId}";
        Instance = faceDown ? null : card;
        Stack = null;
        ShowDefinition(card?.Definition, faceDown);
    }

    /// <summary>Shows one card as a viewer sees it.</summary>
    public void BindProjected(CardInstance card, InformationView information, bool cheerBack = false)
    {
        var seen = information.Card(card);
        BindCard(card, !seen.Visible, cheerBack);
        (projection, couldSee) = (seen, seen.Visible);
        ReadProjection = () => information.Card(card);
        VisibilityGuard = () => information.CanSee(card);
    }

    /// <summary>Shows a member on the stage with her damage and cheers, resting or not.</summary>
    public void BindStack(VeskamemStack? stack, bool faceDown)
    {
        SetBack(false, stack?.TopCard.Owner);
        ForgetReaders();
        PresentationKey = stack is null ? null : $"card:{stack.TopCard.InstanceId}";
        Stack = faceDown ? null : stack;
        Instance = faceDown ? null : stack?.TopCard;
        ShowDefinition(stack?.TopDefinition, faceDown);
        if (stack is null) return;
        if (!faceDown)
        {
            // ShowCheer activates the tray, and ShowHealth does nothing without an active tray, so
            // this order matters.
            ShowDamage(stack.DamageTaken);
            ShowCheer(stack);
            ShowHealth();
        }
        // Applies to a face-down member too, and comes last because ShowDefinition has turned the
        // card upright.
        ApplyResting(stack.Resting);
    }

    /// <summary>Shows the top card of a pile and how many lie there.</summary>
    public void BindPile(CardInstance? top, int count, bool faceDown, bool cheerBack = false)
    {
        // Without a top card this hides the whole node, whatever the count. It also resets depth
        // and badge, which are therefore set below.
        BindCard(top, faceDown, cheerBack);
        if (pileDepth is null)
        {
            // Built on the first pile this view shows and kept; as first child it lies behind the
            // other layers of Body.
            var thickness = new Node("PileThickness", Body).Stretch();
            thickness.SetAsFirstChild();
            thickness.Add<LayoutElement>(element => element.Ignored = true);
            pileDepth = thickness.Add<PileDepthGraphic>(graphic => graphic.PointerTarget = false);
        }
        pileDepth.Bind(count, faceDown ? Back : Art);
        CountBadge.Active = count > 0;
        CountText.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Shows only a card back.</summary>
    public void BindBack(bool cheerBack, Player? owner)
    {
        SetBack(cheerBack, owner);
        ForgetReaders();
        // ShowDefinition cannot be used here, since it hides the node when there is no definition.
        // The resets are therefore made one by one.
        visibleDefinition = null;
        Stack = null;
        Instance = null;
        faceUp = false;
        CardStatusMarks.Apply(Body, null, StatusMarkSize);
        Node.Active = true;
        pileDepth?.Bind(0, null);
        CountBadge.Active = false;
        ClearDamage();
        if (CheerRow is not null) CheerRow.Active = false;
        if (spMarker is not null) spMarker.Node.Active = false;
        ShowBackOnly();
    }

    void SetBack(bool cheerBack, Player? owner)
    {
        (backOwner, backUsesCheer) = (owner, cheerBack);
        RefreshBack();
    }

    void ForgetReaders()
    {
        projection = null;
        ReadProjection = null;
        VisibilityGuard = null;
        ReadStackProjection = null;
    }

    void ShowDefinition(CardDefinition? definition, bool faceDown)
    {
        pileDepth?.Bind(0, null);
        // Has to compare before visibleDefinition is overwritten. Binding the same card face up
        // again leaves the marker as SetSpState put it.
        if (spMarker is not null && (faceDown || definition != visibleDefinition)) spMarker.Node.Active = false;
        visibleDefinition = faceDown ? null : definition;
        CountBadge.Active = false;
        ClearDamage();
        SetGlow(null);
        if (CheerRow is not null) CheerRow.Active = false;
        Turn(Rotation.Z(0));
        if (definition is null)
        {
            faceUp = false;
            ClearFace();
            Node.Active = false;
            return;
        }

        Node.Active = true;
        SetHighlighted(false);
        faceUp = !faceDown;
        // For a face-down card visibleDefinition is null, which hides the mark instead of telling
        // something about the card.
        CardStatusMarks.Apply(Body, visibleDefinition, StatusMarkSize);
        if (faceDown)
        {
            ShowBackOnly();
            return;
        }

        Back.Node.Active = false;
        Art.Node.Active = true;
        NameText.Node.Active = true;
        NameText.Text = CardText.Name(definition);
        CardArtBinding.Bind(Art, definition, thumbnail: false, priority: 2, art =>
        {
            // The picture may arrive after the view has moved on to another card or been turned
            // face down, where visibleDefinition is null; such a late answer is dropped.
            if (visibleDefinition != definition) return;
            NameText.Node.Active = art is null;
            Surface.Bind(definition, hidden: false);
        });
        // Binds the surface at once, without waiting for the picture; the callback above binds it
        // again when it runs.
        Surface.Bind(definition, hidden: false);
        RefreshInspection();
        inspect?.Node.SetAsLastChild();
    }

    void ShowBackOnly()
    {
        ClearFace();
        Back.Node.Active = true;
        Surface.Bind(null, hidden: true);
        RefreshInspection();
    }

    void ClearFace()
    {
        CardArtBinding.Clear(Art);
        Art.Node.Active = false;
        NameText.Node.Active = false;
        NameText.Text = "";
    }
}
