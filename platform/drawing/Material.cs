using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>A shader with the values that one surface gives it. Values that the shader doesn't know are kept and ignored.</summary>
public sealed class Material(Shader shader)
{
    const string MainPicture = "_MainTex";

    readonly record struct Look(Texture Main, float Side, Vector3 Normal, bool OnGpu);

    readonly Dictionary<string, float[]> values = new(StringComparer.Ordinal);
    readonly Dictionary<string, Texture?> textures = new(StringComparer.Ordinal);
    readonly Dictionary<float, (Look Look, int Version, SKShader Paint)> made = [];

    ~Material()
    {
        foreach (var (_, _, paint) in made.Values) GpuResources.Retire(paint);
    }

    /// <summary>Grows whenever a value changes that the shader knows.</summary>
    internal int Version { get; private set; }

    /// <summary>Draws nothing at all. The picture still has its place and takes the pointer.</summary>
    public static Material Nothing { get; } = new(new("nothing", "half4 main(float2 uv) { return half4(0); }"));

    /// <summary>The program. Another one takes over all the values.</summary>
    public Shader Source
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Version++;
        }
    } = shader;

    public void Set(string name, float value) => Store(name, [value]);
    public void Set(string name, Vector2 value) => Store(name, [value.X, value.Y]);
    public void Set(string name, Vector3 value) => Store(name, [value.X, value.Y, value.Z]);
    public void Set(string name, Vector4 value) => Store(name, [value.X, value.Y, value.Z, value.W]);
    public void Set(string name, Color value) => Store(name, [value.R, value.G, value.B, value.A]);

    /// <summary>Gives the shader a further picture; none is plain white.</summary>
    public void Set(string name, Texture? value)
    {
        if (textures.TryGetValue(name, out var old) && old == value) return;
        textures[name] = value;
        if (Source.Pictures.Contains(name)) Version++;
    }

    /// <param name="scale">How much of the screen a pixel of the pictures covers.</param>
    internal SKShader Shader(Texture main, GRContext? gpu, float scale = 1, float side = 0, Vector3 normal = default)
    {
        main = main.ForScale(scale);
        var look = new Look(main, side, Source.Uniforms.Contains("_Normal") ? normal : default, gpu is not null);
        if (made.TryGetValue(side, out var known))
        {
            if (known.Look == look && known.Version == Version) return known.Paint;
            GpuResources.Retire(known.Paint);
        }

        using var uniforms = new SKRuntimeEffectUniforms(Source.Effect);
        foreach (var name in Source.Uniforms)
            if (name == "_Side") uniforms[name] = side;
            else if (name == "_Normal") uniforms[name] = new[] { normal.X, normal.Y, normal.Z };
            else if (values.TryGetValue(name, out var value)) uniforms[name] = value is [var single] ? single : value;
        using var pictures = new SKRuntimeEffectChildren(Source.Effect);
        foreach (var name in Source.Pictures)
        {
            var texture = name == MainPicture ? main : textures.GetValueOrDefault(name);
            if (texture is not { IsReleased: false }) texture = Texture.White;
            pictures[name] = (name == MainPicture ? texture : texture.ForScale(scale)).Shader(gpu);
        }
        var paint = GpuResources.Hold(Source.Effect.ToShader(uniforms, pictures));
        made[side] = (look, Version, paint);
        return paint;
    }

    void Store(string name, ReadOnlySpan<float> value)
    {
        if (!values.TryGetValue(name, out var old) || old.Length != value.Length) values[name] = old = new float[value.Length];
        else if (value.SequenceEqual(old)) return;
        value.CopyTo(old);
        if (Source.Uniforms.Contains(name)) Version++;
    }
}
