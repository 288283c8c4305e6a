using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

public sealed partial class CardView
{
    /// <summary>Lays the card on its side.</summary>
    public void Landscape()
    {
        ApplyResting(true);
        KeepBadgeUpright();
    }

    /// <summary>Turns the card towards the player across the table.</summary>
    public void UpsideDown()
    {
        Node.Pivot = Anchor.Center;
        Node.Rotation = Node.Rotation.Then(Rotation.Z(180));
        KeepBadgeUpright();
    }

    /// <remarks>The card has just been laid out to the size of its slot, so that its sides can be swapped.</remarks>
    internal void ApplyResting(bool resting)
    {
        if (!resting)
        {
            Node.Rotation = Rotation.Z(0);
            return;
        }
        var size = Node.Rect.Size;
        Node.Place(Anchor.Center, default, new(size.Y, size.X));
        Node.Rotation = Rotation.Z(-90);
    }

    void KeepBadgeUpright() => CountBadge.Rotation = Quaternion.Inverse(Node.Rotation);
}
