using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>
/// A small program that colours a surface, in the drawing library's shading language:
/// <c>half4 main(float2 uv)</c>, uv from the lower-left corner of the texture. Declare <c>uniform shader _MainTex;</c>
/// for the picture and, on solids, <c>uniform float _Side;</c> and <c>uniform float3 _Normal;</c>.
/// </summary>
public sealed class Shader
{
    /// <exception cref="InvalidDataException">The program has a mistake; the message says where.</exception>
    public Shader(string name, string source)
    {
        Name = name;
        Effect = SKRuntimeEffect.CreateShader(source, out var errors)
            ?? throw new InvalidDataException($"The shader \"{name}\" has a mistake: {errors}");
        Uniforms = [.. Effect.Uniforms];
        Pictures = [.. Effect.Children];
    }

    public string Name { get; }
    internal SKRuntimeEffect Effect { get; }
    internal HashSet<string> Uniforms { get; }
    internal string[] Pictures { get; }

    public static Shader Load(string path) => new(Path.GetFileNameWithoutExtension(path), File.ReadAllText(path));
}
