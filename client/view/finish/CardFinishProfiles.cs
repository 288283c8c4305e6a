/*
 * Finds the finish of a card and writes it into a material. The first Resolve for a visible card
 * loads the catalogue from a built-in JSON text through Parse, which checks it; later calls reuse
 * it. Whatever has no finish of its own gets one shared neutral profile. Apply turns a profile
 * into shader values and looks up its textures, which are cached by name.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Online;

namespace VeskaTCG.View;

/// <summary>Knows how each card is finished: plain, silver, rainbow, gold.</summary>
public static partial class CardFinishProfiles
{
    const string Resource = "CardPresentation/finish_profiles";

    /// <summary>
    /// One instance is handed to many callers, so changing a field on it would change them all. Its
    /// strength is 0 by default.
    /// </summary>
    static readonly Profile neutral = new() { id = "neutral" };
    /// <summary>
    /// Profile keeps its data in public fields, which System.Text.Json skips unless IncludeFields
    /// is set. The named literals let "NaN" and "Infinity" be read as numbers, so it is left to
    /// Profile.Within to refuse them.
    /// </summary>
    static readonly JsonSerializerOptions json = new()
    {
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };
    /// <summary>
    /// A null value is a remembered miss: the name is not looked up again and its warning is logged
    /// once.
    /// </summary>
    static readonly Dictionary<string, Texture?> textures = new(StringComparer.Ordinal);
    static readonly Texture grey = Texture.Paint(4, 4, canvas => canvas.Clear(new SkiaSharp.SKColor(128, 128, 128)), "grey");
    /// <summary>
    /// Stays null until Resolve needs it. A failed load stores an empty catalogue here, so it is
    /// not tried again.
    /// </summary>
    static Catalog? catalog;

    /// <summary>The finish of a card that shows this artwork; a hidden card shines like any other back.</summary>
    public static Profile Resolve(CardDefinition? card, string? artwork, bool hidden) =>
        card is null || hidden ? neutral : (catalog ??= Load()).Resolve(card, artwork) ?? neutral;

    /// <summary>Writes a finish into a material.</summary>
    public static void Apply(Material? material, Profile profile)
    {
        if (material is null) return;
        // Either may be null. The shader still gets a texture, white for the mask and grey for the
        // pattern, and the 0 or 1 flags in _UseFinishTextures tell it whether that is a real one.
        var (mask, pattern) = (TextureOf(profile.maskResource), TextureOf(profile.textureResource));
        material.Set("_FoilStrength", profile.strength);
        material.Set("_FoilStyle", profile.Style);
        material.Set("_FinishParams", new System.Numerics.Vector4(profile.saturation, profile.grain, profile.sweepWidth, profile.speed));
        material.Set("_Readability", new System.Numerics.Vector4(profile.inkProtection, profile.highlightProtection, profile.textureStrength, 0));
        material.Set("_FoilMask", mask ?? Texture.White);
        material.Set("_FoilTexture", pattern ?? grey);
        material.Set("_UseFinishTextures", new System.Numerics.Vector4(mask is null ? 0 : 1, pattern is null ? 0 : 1, profile.packedMask ? 1 : 0, 0));
        material.Set("_FinishSurface", new System.Numerics.Vector4(profile.roughness, profile.relief, profile.textureScale, profile.metalStrength));
        material.Set("_MetalColor", profile.metalColor.ToColor());
        material.Set("_SweepLight", new System.Numerics.Vector4(profile.lightSweepStrength, profile.lightSweepWidth, profile.lightSweepSpeed, 0));
        material.Set("_OpticalFinish", new System.Numerics.Vector4(profile.anisotropy, profile.filmThicknessNm, profile.coatStrength, profile.rainbowReflection));
        material.Set("_StampFinish", new System.Numerics.Vector4(profile.stampRoughness, profile.stampDepthMm, 0, 0));
        material.Set("_FinishPatternRect", profile.textureRect.ToVector());
    }

    /// <summary>
    /// Catches only broken JSON and broken rules; other exceptions pass through to the caller of
    /// Resolve. One bad entry that makes Parse throw costs the whole catalogue, not just that
    /// entry.
    /// </summary>
    static Catalog Load()
    {
        try
        {
            return Parse(BuiltInAssets.Text(Resource) ?? """{"schema":1}""");
        }
        catch (Exception mistake) when (mistake is ArgumentException or JsonException)
        {
            Log.Warning("[CardFinish] Invalid catalog; neutral finish. " + mistake.Message);
            return new();
        }
    }

    /// <exception cref="ArgumentException">The catalogue breaks a rule; the message says which.</exception>
    internal static Catalog Parse(string text)
    {
        // The JSON text "null" is valid and deserializes to null, hence the test that follows.
        var read = JsonSerializer.Deserialize<Catalog>(text, json);
        if (read is null) throw new ArgumentException("Unsupported finish catalog");
        read.Check();
        return read;
    }

    static Texture? TextureOf(string? name)
    {
        if (string.IsNullOrWhiteSpace(name)) return null;
        // Splits into at most three pieces, so the asset name may itself hold colons:
        // "theme:a:b:c" gives key "a" and asset "b:c". With fewer than three pieces the result is
        // null. These textures bypass the cache here.
        if (name.StartsWith("theme:", StringComparison.Ordinal))
            return name.Split(':', 3) is [_, var key, var asset] ? ThemePacks.Load(key, asset)?.Texture : null;
        if (textures.TryGetValue(name, out var known)) return known;
        var texture = BuiltInAssets.Sprite(name)?.Texture;
        if (texture is null) Log.Warning("[CardFinish] Missing optional texture: " + name);
        return textures[name] = texture;
    }
}
