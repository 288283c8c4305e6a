using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Draws the shared card body with one card's picture.</summary>
public sealed class CardMesh3DGraphic : Solid
{
    public CardMesh3DGraphic()
    {
        Mesh = CardGeometry3D.Shared;
        PointerTarget = false;
    }

    public void SetArtwork(Texture? texture) => Artwork = texture;

    public void SetTint(Color color) => Color = color;
}
