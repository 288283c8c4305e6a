/*
 * Draws a card picture through a mesh body hung under that picture, with shadow and halo layers
 * placed beside it under the same parent. Setup comes first and takes effect once: it gives the
 * picture an empty material, so that only the mesh shows, and keeps the old materials for
 * OnDestroyed to give back. Bind then writes the card's finish profile into the front material. It
 * also stores the card, so that a theme change or a new enabling can bind it again through Rebind.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Online;

namespace VeskaTCG.View;

/// <summary>Shows a card's flat picture as a body that throws a shadow, tilts towards the pointer, shines and turns over.</summary>
public sealed partial class CardSurface25D : Component
{
    const float LeastStrength = 0.001f;

    Picture? front;
    Picture? back;
    CardHaze? shadow;
    CardHaze? halo;
    CardMesh3DGraphic? meshGraphic;
    float flipAngle;
    Sprite? reverseArtwork;
    CardDefinition? finishDefinition;
    bool faceDown;
    bool themeSubscribed;
    Material? frontMaterial;
    Material? backMaterial;
    Material? originalFront;
    Material? originalBack;
    float handSweepSpeed = 0.22f;
    bool hasFoil;
    bool isRich;
    float phase;

    /// <summary>
    /// Falls back to the front when the card is face down but has no back picture, as when Setup
    /// was given null for it.
    /// </summary>
    Picture? ActiveImage => faceDown && back.IsAlive() ? back : front;

    /// <summary>
    /// X is the sweep's position and Y its switch. At time 10, speed 0.22 and phase 0.5, X is 2.7;
    /// Y is 1 only for a face-up hand card with foil.
    /// </summary>
    Vector4 HandSweepVector => new((float)handSweepTime * handSweepSpeed + phase, hand && !faceDown && hasFoil ? 1 : 0, 0, 0);

    /// <summary>A card that lies still looks as it is printed; the finish wakes when light can wander over it.</summary>
    FoilKind Finish => !hasFoil || faceDown || !hand && !large && tilt == default && flipAngle == 0 ? FoilKind.None
        : isRich ? FoilKind.Rich : FoilKind.Film;

    static bool HasVisibleArt(Picture? image) => image.IsAlive() && image.IsActive && image.Sprite is not null;

    /// <summary>Takes over a card's picture and, where there is one, its back.</summary>
    public void Setup(Picture? art, Picture? cardBack)
    {
        // Without a shader the picture keeps its own material and goes on drawing itself flat;
        // front stays null, which OnEnabled checks.
        if (front is not null || art is null || CardShaders.Rigid(FoilKind.None, turns: false) is not { } shader) return;
        (front, back, originalFront, originalBack) = (art, cardBack, art.Material, cardBack?.Material);
        // Gives cards with different ids different starting points for the sweep: id 1000 leaves
        // 3, so the phase is about 0.003.
        phase = Node.Id % 997 / 997f;
        visualTime = handSweepTime = Clock.UnscaledTime;
        (frontMaterial, art.Material) = (new(shader), Material.Nothing);
        if (cardBack is not null) (backMaterial, cardBack.Material) = (new(shader), Material.Nothing);

        var body = new Node("CardRigid3D", art.Node).Place(Anchor.Center, default, new(CardGeometry3D.Width, CardGeometry3D.Height));
        body.Add<LayoutElement>(element => element.Ignored = true);
        meshGraphic = body.Add<CardMesh3DGraphic>(graphic => graphic.Material = frontMaterial);
        shadow = Layer("Card25D_Shadow", CardLight.Shade, ShadowGrowth, ShadowDensity);
        halo = Layer("Card25D_OshiHalo", CardLight.Aura, HaloGrowth);
        // Hangs under the halo's node and so goes with it in OnDestroyed; that is why no field
        // holds it.
        new Node("Card25D_HaloCore", halo.Node).Stretch().Add(new CardHaze { Picture = CardLight.Core, Growth = HaloGrowth, PointerTarget = false });
        SubscribeTheme();
        RefreshLayers();
    }

    /// <summary>Says which card is shown, for its finish, and whether only its back is.</summary>
    public void Bind(CardDefinition? visibleDefinition, bool hidden)
    {
        if (!this.IsAlive()) return;
        (finishDefinition, faceDown) = (visibleDefinition, hidden);
        // Before Setup only the card and the hidden flag are kept; Rebind brings them to the
        // material later.
        if (frontMaterial is null) return;
        // The picture that is really shown decides the profile; the definition's path serves only
        // while the sprite has no known one.
        var artwork = CardArtLibrary.ArtworkPath(front!.Sprite) ?? visibleDefinition?.ImagePath;
        var profile = CardFinishProfiles.Resolve(visibleDefinition, artwork, hidden);
        handSweepSpeed = profile.lightSweepSpeed;
        hasFoil = profile.strength > LeastStrength;
        isRich = profile.IsRich;
        CardFinishProfiles.Apply(frontMaterial, profile);
        // Must follow the lines above, because the vector is computed from the new speed, foil
        // flag and face.
        frontMaterial.Set("_HandSweep", HandSweepVector);
        backMaterial?.Set("_FoilStrength", 0);
        RefreshLayers();
    }

    /// <summary>Turns the card about its upright axis: 0 is the front, 180 the back.</summary>
    public void SetFlip(float angle)
    {
        // The angle is neither wrapped nor limited. Any value but 0 also wakes the finish of a
        // card that lies still.
        flipAngle = angle;
        RefreshMesh();
    }

    /// <summary>What is on the other side; nothing is the card's own back.</summary>
    public void SetReverseArtwork(Sprite? sprite)
    {
        if (reverseArtwork == sprite) return;
        reverseArtwork = sprite;
        RefreshMesh();
    }

    protected override void OnEnabled()
    {
        // The component can be enabled before Setup has run; Setup then subscribes by itself.
        if (front is null) return;
        SubscribeTheme();
        // Theme changes were not heard while disabled, so the profile is resolved anew.
        Rebind();
    }

    protected override void OnDisabled()
    {
        UnsubscribeTheme();
        SetHovered(false);
        // A card that is enabled again starts with its front.
        flipAngle = 0;
        HideBody();
        HideLayers();
    }

    protected override void OnDestroyed()
    {
        UnsubscribeTheme();
        // Lets go only of its own hover, so that another card's stays.
        if (hoveredHand == this) hoveredHand = null;
        if (front.IsAlive()) front.Material = originalFront;
        if (back.IsAlive()) back.Material = originalBack;
        // Shadow and halo are not children of the picture and would outlive it if they were not
        // destroyed here.
        foreach (var part in new Drawable?[] { shadow, halo, meshGraphic })
            if (part.IsAlive()) part.Node.Destroy();
    }

    void Rebind() => Bind(finishDefinition, faceDown);

    void SubscribeTheme()
    {
        // Setup and OnEnabled both come here; the flag keeps Rebind from being attached twice.
        if (themeSubscribed || !IsActive) return;
        ThemePacks.Changed += Rebind;
        themeSubscribed = true;
    }

    void UnsubscribeTheme()
    {
        if (themeSubscribed) ThemePacks.Changed -= Rebind;
        themeSubscribed = false;
    }

    /// <summary>
    /// Puts a layer at the picture's own place among its siblings. It is left out of the parent's
    /// layout and takes no pointer, so it neither shifts the card nor catches its clicks.
    /// </summary>
    CardHaze Layer(string name, Texture picture, float growth, float density = 1)
    {
        var node = new Node(name, front!.Node.Parent) { Index = front.Node.Index };
        node.Add<LayoutElement>(element => element.Ignored = true);
        return node.Add(new CardHaze { Picture = picture, Growth = growth, Density = density, PointerTarget = false });
    }
}
