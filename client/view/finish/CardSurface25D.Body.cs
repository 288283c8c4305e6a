/*
 * Keeps a card's 3D body, its shadow and its glow in step with the picture on show. OnLateUpdate
 * eases the tilt and then calls RefreshLayers, which refreshes the body first and the two layers
 * after it. All three take their place from the active image and are hidden when it has no visible
 * art. Pose and state, such as tilt, hovered, large and height, are only read here.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

public sealed partial class CardSurface25D
{
    /// <summary>
    /// CardHaze divides its node's size by 1 + Growth to find the card again, so the growth used
    /// here and the layer's Growth have to agree.
    /// </summary>
    const float ShadowGrowth = 0.035f, ShadowDensity = 3.4f, HaloGrowth = 0.13f;

    static readonly Vector4 WholePicture = new(0, 0, 1, 1);
    static readonly Vector2 ShadowOffset = new(1.5f, -2);

    // Where the shadow of a card falls that is one card's height above the table.
    static readonly Vector2 RaisedShadowOffset = new(34, -72);

    /// <summary>Brings the body up to date with the picture that it shows.</summary>
    void RefreshMesh()
    {
        if (!meshGraphic.IsAlive()) return;
        if (!IsActive || ActiveImage is not { Sprite: { } sprite } image || !HasVisibleArt(image))
        {
            HideBody();
            return;
        }

        var body = meshGraphic.Node;
        if (body.Parent != image.Node) body.SetParent(image.Node);
        body.Active = true;
        var size = image.Node.Rect.Size;
        // The smaller ratio keeps the card's proportions inside the picture: 126 by 200 gives
        // min(2, 2.27) = 2. A negative size ends as scale 0.
        body.Scale = new(Math.Max(0, Math.Min(size.X / CardGeometry3D.Width, size.Y / CardGeometry3D.Height)));
        // A fortieth of the height, with a cap that depends on the state: at height 200 that is 5
        // for a large card, 3 for a hovered one and 0 otherwise.
        var lift = Math.Min(size.Y * 0.025f, large ? 12 : hovered ? 3 : 0);
        (body.Position, body.Depth) = (new(0, 0.15f * lift), -lift);
        body.Rotation = Rotation.Euler(tilt.X, tilt.Y + flipAngle, 0);
        meshGraphic.SetArtwork(sprite.Texture);
        meshGraphic.SetTint(image.Color * image.Tint);

        // Most cards lie still most of the time: they are drawn as printed, which costs a quarter.
        var turns = flipAngle != 0;
        // The exact comparison with zero can succeed because OnLateUpdate snaps the tilt to its
        // target once it is close enough. A sprite cut from a larger picture needs the material,
        // which carries its UV rectangle.
        if (Finish == FoilKind.None && tilt == default && !turns && sprite.OuterUv == WholePicture)
        {
            meshGraphic.Material = null;
            return;
        }
        var material = faceDown && backMaterial is not null ? backMaterial : frontMaterial!;
        // Set on each refresh, since finish and turning can change; CardShaders caches the
        // programs, so this does not build them anew.
        material.Source = CardShaders.Rigid(Finish, turns)!;
        material.Set("_CardUV", sprite.OuterUv);
        material.Set("_Phase", phase);
        material.Set("_HandSweep", HandSweepVector);
        if (turns)
        {
            // The card's own reverse artwork wins, then the sprite of a living back image, then
            // the common card back.
            var reverse = reverseArtwork ?? (back.IsAlive() ? back.Sprite : null) ?? CardArtLibrary.CardBack;
            material.Set("_BackTex", reverse?.Texture);
            material.Set("_BackCardUV", reverse?.OuterUv ?? WholePicture);
        }
        meshGraphic.Material = material;
    }

    /// <summary>Brings shadow and glow up to date too.</summary>
    void RefreshLayers()
    {
        RefreshMesh();
        // The body is already up to date here, so it does not depend on the layers being alive.
        if (!shadow.IsAlive() || !halo.IsAlive()) return;
        var image = ActiveImage;
        if (!IsActive || !HasVisibleArt(image))
        {
            HideLayers();
            return;
        }

        shadow.Node.Active = true;
        // A card that turns over covers less of the table.
        var turning = flipAngle % 180 != 0;
        // The card's apparent width: a flip of 60 degrees without tilt gives 0.5, and 90 gives 0.
        // Past 90 the cosine is negative, hence Abs.
        var width = turning ? Math.Abs(MathF.Cos((tilt.Y + flipAngle) * MathF.PI / 180)) : 1;
        // A turning or raised card no longer covers the middle of its shadow, so that is filled
        // too.
        shadow.Whole = turning || height > 0;
        shadow.Tint = Color.Black.WithAlpha(large ? 0.26f : hovered ? 0.2f : 0.13f);
        Surround(shadow.Node, image!.Node, ShadowOffset * (large ? 2.2f : 1) + RaisedShadowOffset * height, ShadowGrowth, width);

        halo.Node.Active = playable && !faceDown;
        if (!halo.Node.Active) return;
        // The hovered glow pulses between alpha 0.92 and 1, shifted by phase so that cards do not
        // pulse together.
        halo.Tint = hovered ? new(0.24f, 1, 0.36f, 0.96f + 0.04f * MathF.Sin(2.2f * (float)visualTime + 6 * phase))
            : hand ? new(0.38f, 0.82f, 1, 0.98f)
            : new(0.12f, 0.55f, 1, 0.9f);
        Surround(halo.Node, image.Node, default, HaloGrowth, width);
    }

    /// <summary>
    /// Copies the image's anchors, pivot and pose, so the layer lines up only if both nodes share a
    /// frame of reference. Growth is a share of the actual rectangle: at 100 wide, 0.13 adds 13.
    /// </summary>
    static void Surround(Node layer, Node image, Vector2 offset, float growth, float width)
    {
        (layer.AnchorMin, layer.AnchorMax, layer.Pivot) = (image.AnchorMin, image.AnchorMax, image.Pivot);
        (layer.Scale, layer.Rotation) = (image.Scale * new Vector3(width, 1, 1), image.Rotation);
        layer.Position = image.Position + offset;
        layer.Size = image.Size + image.Rect.Size * growth;
    }

    void HideBody()
    {
        if (!meshGraphic.IsAlive()) return;
        meshGraphic.Node.Active = false;
        // Lets go of the texture as well, so a hidden body does not keep pointing at old artwork.
        meshGraphic.SetArtwork(null);
    }

    void HideLayers()
    {
        if (shadow.IsAlive()) shadow.Node.Active = false;
        if (halo.IsAlive()) halo.Node.Active = false;
    }
}
