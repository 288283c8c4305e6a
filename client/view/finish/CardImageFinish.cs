/*
 * Puts a foil material on the Picture of the same node and moves its light each frame. Bind picks
 * the profile and swaps the material in; OnLateUpdate binds again when the sprite changes and
 * otherwise only advances the light. Disabling or destroying the component puts the picture's
 * first material back, and enabling it binds the remembered card again.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Gives a flat picture of a card the card's finish.</summary>
public sealed class CardImageFinish : Component
{
    const float LeastStrength = 0.001f;

    Picture? image;
    Material? original;
    /// <summary>
    /// Created at the first visible finish and then reused by later binds, even after Restore has
    /// taken it off the picture.
    /// </summary>
    Material? owned;
    Sprite? lastSprite;
    CardDefinition? definition;
    CardFinishProfiles.Profile? profile;
    double clock;
    /// <summary>
    /// A fraction derived from the node's id, so that cards side by side do not shine in step.
    /// </summary>
    float phase;

    /// <summary>Keeps the light on it where it is, so that it need not be drawn anew.</summary>
    public bool IsHeld { get; set; }

    /// <summary>Shows this card's finish; without a card, none.</summary>
    public void Bind(CardDefinition? card)
    {
        FindImage();
        // Stored before the early returns, so that a card bound while inactive gets its finish in
        // OnEnabled.
        definition = card;
        if (image is null) return;
        lastSprite = image.Sprite;
        // The artwork of the sprite on show comes first; the card's own path serves only when the
        // sprite has none.
        profile = CardFinishProfiles.Resolve(card, CardArtLibrary.ArtworkPath(lastSprite) ?? CardArtLibrary.PathFor(card), hidden: card is null);
        if (!IsActive || card is null || profile.strength <= LeastStrength)
        {
            Restore();
            return;
        }
        if (owned is null)
        {
            // Without a shader the picture keeps the material it has.
            if (CardShaders.Foil is not { } shader) return;
            owned = new(shader);
        }
        CardFinishProfiles.Apply(owned, profile);
        owned.Set("_Surface", 1);
        owned.Set("_HandSweep", default(System.Numerics.Vector4));
        image.Material = owned;
        Shine();
    }

    protected override void OnCreated()
    {
        FindImage();
        clock = Clock.UnscaledTime;
        phase = Node.Id % 997 / 997f;
    }

    protected override void OnEnabled()
    {
        if (definition is not null) Bind(definition);
    }

    protected override void OnDisabled() => Restore();

    protected override void OnDestroyed() => Restore();

    protected override void OnLateUpdate()
    {
        if (definition is null || image is not { Enabled: true, Sprite: not null } || profile is not { strength: > LeastStrength }) return;
        // Bind updates lastSprite, so this runs once per change and not every frame.
        if (image.Sprite != lastSprite) Bind(definition);
        // Runs on while the light is held, so on release the light jumps to the current time.
        clock += Clock.UnscaledDelta;
        if (!IsHeld) Shine();
    }

    void FindImage()
    {
        // Looks only until a picture is found, so that original cannot later be overwritten with
        // the owned material.
        if (image is not null) return;
        image = Get<Picture>();
        original = image?.Material;
    }

    void Shine()
    {
        if (owned is null || image?.Sprite is not { } sprite) return;
        owned.Set("_CardUV", sprite.OuterUv);
        owned.Set("_Phase", phase);
        owned.Set("_LightTime", (float)clock);
    }

    void Restore()
    {
        // Takes back only its own material; one that other code has set meanwhile stays.
        if (image.IsAlive() && owned is not null && image.Material == owned) image.Material = original;
    }
}
