namespace VeskaTCG.View;

public sealed partial class CardView
{
    CardSurface25D? surface;

    /// <summary>The card as a body that can tilt, shine and turn over.</summary>
    public CardSurface25D Surface
    {
        get
        {
            if (surface is null)
            {
                surface = Node.GetOrAdd<CardSurface25D>();
                surface.Setup(Art, Back);
            }
            return surface;
        }
    }

    public void SetHandPresentation(bool on) => Surface.SetHand(on);

    public void SetHoverPresentation(bool on) => Surface.SetHoverAllowed(on);

    public void SetPresentationFlip(float angle) => Surface.SetFlip(angle);

    /// <summary>Says that the player can use this card now.</summary>
    public void SetPlayable(bool on) => Surface.SetPlayable(on && IsFaceUp);
}
