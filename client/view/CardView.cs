/*
 * Ties a card's node to what it shows and counts the presentations running on it. Binding anew
 * replaces the former card; one lying face down gives no Instance, Definition or Stack, though its
 * PresentationKey is still set.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>A card as it is seen anywhere in a match.</summary>
public sealed class CardView : Component
{
    int presentations;

    public CardInstance? Instance { get; private set; }
    public VeskamemStack? Stack { get; private set; }
    public CardDefinition? Definition => Instance?.Definition;
    public string? PresentationKey { get; set; }
    public bool IsPresentationBusy => presentations > 0;

    public void BindCard(CardInstance? card, bool faceDown, bool cheerBack)
    {
        Stack = null;
        Instance = faceDown ? null : card;
        PresentationKey = card is null ? null : $"card:{card.InstanceId}";
    }

    public void BindStack(VeskamemStack? stack, bool faceDown)
    {
        BindCard(stack?.TopCard, faceDown, cheerBack: false);
        // Has to follow BindCard, which clears the stack.
        Stack = faceDown ? null : stack;
    }

    public void BeginPresentation() => presentations++;

    /// <summary>
    /// Stops at zero, so that a surplus call does not swallow a later BeginPresentation.
    /// </summary>
    public void EndPresentation() => presentations = Math.Max(0, presentations - 1);

    public void SetHandPresentation(bool on) { }

    public void SetHighlighted(bool on) { }

    public void SetPlayable(bool on) { }
}
