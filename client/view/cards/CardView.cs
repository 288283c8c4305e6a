using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;

namespace VeskaTCG.View;

/// <summary>The one widget that shows a card anywhere in a match: in a hand, on the stage, on top of a pile, or only its back.</summary>
/// <remarks>It never decides what a viewer may see. Whoever binds it says so, and a guard is asked again in every frame.</remarks>
public sealed partial class CardView : Component
{
    CardDefinition? visibleDefinition;
    VisibleCard? projection;
    Player? backOwner;
    bool faceUp;
    bool backUsesCheer;
    int backRevision = -1;
    int presentationOwners;
    bool couldSee;

    /// <summary>Raised when the last animation or drag has let go of the card.</summary>
    public event Action? PresentationEnded;

    // What the template supplies.

    /// <summary>Everything that is printed on the card or lies on it, in the card's own proportions.</summary>
    public Node Body { get; set; } = null!;
    public Picture Art { get; set; } = null!;
    public Picture Back { get; set; } = null!;
    public Label NameText { get; set; } = null!;
    public Node CountBadge { get; set; } = null!;
    public Label CountText { get; set; } = null!;
    public Picture? Highlight { get; set; }
    public Picture? Glow { get; set; }
    public Node? MarkerLayer { get; set; }
    public Node? CheerRow { get; set; }
    public Label? HealthText { get; set; }
    public IReadOnlyList<Picture> CheerSwatches { get; set; } = [];
    public IReadOnlyList<Label> CheerCounts { get; set; } = [];

    /// <summary>Asks again what the viewer knows of the card.</summary>
    public Func<VisibleCard>? ReadProjection { get; set; }

    /// <summary>Whether the viewer may still see the card.</summary>
    public Func<bool>? VisibilityGuard { get; set; }

    /// <summary>Asks what the viewer knows of the member and what lies with her.</summary>
    public Func<VisibleStack>? ReadStackProjection { get; set; }

    /// <summary>By this name animations find the card.</summary>
    public string? PresentationKey { get; internal set; }

    public VeskamemStack? Stack { get; private set; }
    public CardInstance? Instance { get; private set; }

    public CardDefinition? Definition => MaySee ? visibleDefinition : null;
    public VisibleCard? Projection => ReadProjection?.Invoke() ?? projection;
    public bool IsFaceUp => faceUp && MaySee;
    public bool CanInspect => IsFaceUp && visibleDefinition is not null;
    public VisibleStack? InspectionStack => CanInspect ? ReadStackProjection?.Invoke() : null;
    public string InspectionText => CanInspect ? CardPreviewView.BuildInfo(visibleDefinition!, Stack) : "";

    /// <summary>An animation or a drag moves the card; nobody else may lay it out meanwhile.</summary>
    public bool IsPresentationBusy => presentationOwners > 0;

    /// <summary>While an effect changes the match nobody can say who may see what: until then, what was so before holds.</summary>
    bool MaySee => VisibilityGuard is not { } guard || (EffectWorker.StateIsReadable ? couldSee = guard() : couldSee);

    public void BeginPresentation() => presentationOwners++;

    public void EndPresentation()
    {
        if (presentationOwners == 0 || --presentationOwners > 0) return;
        PresentationEnded?.Invoke();
    }

    /// <summary>What the inspector shows when the card is turned over.</summary>
    public Sprite? PreviewBack(bool cheerBack) => MatchSleeves.For(backOwner, cheerBack);

    protected override void OnLateUpdate()
    {
        if (backRevision != MatchSleeves.Revision) RefreshBack();
        if (faceUp && !MaySee) BindBack(backUsesCheer, backOwner);
    }

    void RefreshBack()
    {
        backRevision = MatchSleeves.Revision;
        Back.Sprite = MatchSleeves.For(backOwner, backUsesCheer);
        Back.Enabled = Back.Sprite is not null;
    }
}
