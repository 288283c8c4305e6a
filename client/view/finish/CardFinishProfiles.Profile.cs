/*
 * Holds the settings of one finish as public fields, filled from the catalogue's JSON or left at
 * their defaults. Settle forces the numbers into fixed ranges and throws an ArgumentException
 * where clamping cannot help. Style and IsRich are worked out from the fields on demand, so they
 * follow later changes. CardFinishProfiles.Apply copies the values into a material, and Area and
 * Tone convert themselves for that step.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

public static partial class CardFinishProfiles
{
    /// <summary>One way to finish a card. Its fields are the keys of the catalogue.</summary>
    public sealed class Profile
    {
        public string? id;
        /// <summary>
        /// Style matches exact lower-case words, so any other text falls through to 0, as do this
        /// default and null.
        /// </summary>
        public string? style = "pearl";
        public string? maskResource;
        public string? textureResource;
        public string? patternName;
        public Area textureRect = new(0, 0, 1, 1);
        public bool artisticRelief;
        /// <summary>
        /// Without this flag "rainbow" and "engraved" also give style 0, so the name alone does not
        /// switch those looks on.
        /// </summary>
        public bool rainbowReviewed;
        public float strength;
        public float saturation = 0.55f;
        public float grain = 0.1f;
        public float sweepWidth = 0.16f;
        public float speed = 0.1f;
        public float inkProtection = 0.85f;
        public float highlightProtection = 0.9f;
        public float textureStrength = 0.15f;
        public float roughness = 0.3f;
        public float relief;
        public float textureScale = 4;
        public float metalStrength;
        public float lightSweepStrength = 0.36f;
        public float lightSweepWidth = 0.1f;
        public float lightSweepSpeed = 0.22f;
        public float anisotropy;
        public float filmThicknessNm = 420;
        public float coatStrength = 0.12f;
        public float rainbowReflection = 0.65f;
        public float stampRoughness = 0.06f;
        public float stampDepthMm = 0.01f;
        public Tone metalColor = new(0.88f, 0.9f, 0.94f, 1);
        public bool packedMask;

        /// <summary>
        /// IsRich compares with this number after Style has tested rainbowReviewed, so an
        /// unreviewed engraved profile is rich only if it names a mask or a texture.
        /// </summary>
        const int Engraved = 3;

        /// <summary>Whether its shader has more to do than a plain film.</summary>
        internal bool IsRich => Style == Engraved || !string.IsNullOrWhiteSpace(maskResource) || !string.IsNullOrWhiteSpace(textureResource);

        /// <summary>The number by which the shader knows the style.</summary>
        public int Style => style switch
        {
            "mirror" => 4,
            "gold" => 2,
            "rainbow" when rainbowReviewed => 1,
            "engraved" when rainbowReviewed => Engraved,
            _ => 0,
        };

        /// <summary>
        /// Works in place, so a throw midway leaves the earlier fields already clamped. The
        /// defaults lie inside these ranges, so an untouched profile passes unchanged.
        /// </summary>
        internal void Settle()
        {
            strength = Within(strength, 0, 1);
            saturation = Within(saturation, 0, 1);
            grain = Within(grain, 0, 1);
            sweepWidth = Within(sweepWidth, 0.04f, 0.6f);
            speed = Within(speed, 0, 0.5f);
            inkProtection = Within(inkProtection, 0, 1);
            highlightProtection = Within(highlightProtection, 0, 1);
            textureStrength = Within(textureStrength, 0, 1);
            roughness = Within(roughness, 0.04f, 1);
            relief = Within(relief, 0, 0.5f);
            textureScale = Within(textureScale, 1, 16);
            metalStrength = Within(metalStrength, 0, 1);
            lightSweepStrength = Within(lightSweepStrength, 0, 0.65f);
            lightSweepWidth = Within(lightSweepWidth, 0.035f, 0.25f);
            lightSweepSpeed = Within(lightSweepSpeed, 0.04f, 0.5f);
            anisotropy = Within(anisotropy, 0, 0.9f);
            filmThicknessNm = Within(filmThicknessNm, 200, 800);
            coatStrength = Within(coatStrength, 0, 0.35f);
            rainbowReflection = Within(rainbowReflection, 0, 1);
            stampRoughness = Within(stampRoughness, 0.025f, 0.4f);
            stampDepthMm = Within(stampDepthMm, 0, 0.05f);
            // An all-zero rectangle is taken as the whole picture. Left alone, its size would be
            // clamped up to 0.0001 and only a sliver would be used.
            if (textureRect == default) textureRect = new(0, 0, 1, 1);
            // The numbers are clamped one by one, so corner and size can still add up past the
            // edge: x 0.6 with z 0.5 gives 1.1 and throws below. The spare 0.0001 there allows for
            // float rounding.
            textureRect = new(Within(textureRect.x, 0, 1), Within(textureRect.y, 0, 1), Within(textureRect.z, 0.0001f, 1), Within(textureRect.w, 0.0001f, 1));
            if (textureRect.x + textureRect.z > 1.0001f || textureRect.y + textureRect.w > 1.0001f)
                throw new ArgumentException("Finish texture rectangle exceeds the atlas");
            metalColor = new(Within(metalColor.r, 0, 1), Within(metalColor.g, 0, 1), Within(metalColor.b, 0, 1), 1);
            // Tested after the clamping, so a negative metalStrength has become 0 by now and needs
            // no mask.
            if (metalStrength > 0 && (!packedMask || string.IsNullOrWhiteSpace(maskResource)))
                throw new ArgumentException("Metal needs an exact packed artwork mask");
        }

        /// <summary>
        /// Math.Clamp would let NaN through, so finiteness is tested first; infinities are refused
        /// too instead of being cut to the nearest bound.
        /// </summary>
        static float Within(float value, float least, float most) =>
            float.IsFinite(value) ? Math.Clamp(value, least, most) : throw new ArgumentException("Non-finite finish parameter");
    }

    /// <summary>A part of a pattern picture: its corner and its size, as shares.</summary>
    public readonly record struct Area(float x, float y, float z, float w)
    {
        public Vector4 ToVector() => new(x, y, z, w);
    }

    public readonly record struct Tone(float r, float g, float b, float a)
    {
        public Color ToColor() => new(r, g, b, a);
    }
}
