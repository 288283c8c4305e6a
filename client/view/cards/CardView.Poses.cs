using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

public sealed partial class CardView
{
    // A resting card may reach a little into the room between two places on the board.
    const float RestingReach = 1.15f;

    /// <summary>Lays the card on its side.</summary>
    public void Landscape() => ApplyResting(true);

    /// <summary>Turns the card towards the player across the table.</summary>
    public void UpsideDown()
    {
        Node.Pivot = Anchor.Center;
        Turn(Node.Rotation.Then(Rotation.Z(180)));
    }

    /// <remarks>The card has just been laid out to the size of its slot, so that its sides can be swapped.</remarks>
    internal void ApplyResting(bool resting)
    {
        if (resting)
        {
            var size = Node.Rect.Size;
            Node.Place(Anchor.Center, default, new(size.Y, size.X));
        }
        Turn(Rotation.Z(resting ? -90 : 0));
        FitBody();
    }

    protected override void OnResized() => FitBody();

    /// <summary>How small a card lies on its side in a place for a standing one.</summary>
    internal static float RestingScale(Vector2 place) => place.Y <= 0 ? 1 : Math.Min(1, RestingReach * place.X / place.Y);

    /// <summary>Keeps the card's proportions also where it lies on its side in a place for standing cards.</summary>
    void FitBody()
    {
        var room = Node.Rect.Size;
        var standing = room.X <= room.Y;
        if (!standing) room = new(room.Y, room.X);
        Body.Size = room;
        Body.Scale = new(standing ? 1 : RestingScale(room));
        LayCheers();
    }

    internal void Turn(Quaternion rotation)
    {
        Node.Rotation = rotation;
        KeepUpright();
    }

    /// <summary>Numbers are read from where the player sits, however the card lies.</summary>
    void KeepUpright()
    {
        var back = Quaternion.Inverse(Node.Rotation);
        CountBadge.Rotation = back;
        if (MarkerLayer is not null) MarkerLayer.Rotation = back;
        if (spMarker is not null) spMarker.Node.Rotation = back;
        LayCheers();
    }

    void LayCheers()
    {
        if (CheerRow is { Active: true }) CheerTray.Lay(CheerRow, Node.Rotation);
        LayInspection();
    }

    /// <summary>The button that opens the card has its corner, unless her HP are read there.</summary>
    void LayInspection()
    {
        // On a phone the button is always there, and the tray gives way.
        if (inspect is null || MobileUi.On) return;
        inspect.Node.Position = InspectCorner;
        if (CheerRow is { Active: true } tray) inspect.Node.Position += CheerTray.WayPast(tray, inspect.Node);
    }
}
