using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>What the stage's display screens are made of: a picture, and the next one fading in.</summary>
static class StageShader
{
    const string Common = """
        uniform shader _MainTex;
        uniform float _TextureAspect;
        uniform float _ScreenAspect;

        // Filling crops what is too long; containing leaves room beside it.
        float2 place(float2 uv, float aspect, float contain) {
            float r = aspect / _ScreenAspect;
            float2 size = contain > 0.5 ? float2(max(1.0, 1.0 / r), max(1.0, r)) : float2(min(1.0, 1.0 / r), min(1.0, r));
            return (uv - 0.5) * size + 0.5;
        }

        """;

    /// <summary>For a screen that one picture fills. Software renderers run both ways of every condition, so it has a program of its own.</summary>
    public static Shader Still => field ??= new("still stage display", Common + """
        half4 main(float2 uv) {
            return half4(_MainTex.eval(place(uv, _TextureAspect, 0)).rgb, 1);
        }
        """);

    public static Shader Display => field ??= new("stage display", Common + """
        uniform shader _NextTex;
        uniform float _NextTextureAspect;
        uniform float _Contain;
        uniform float _Blend;

        // In the room beside a picture its edges go on, in the dark.
        half light(float2 p) {
            return half(0.2 + 0.8 * step(0.0, p.x) * step(p.x, 1.0) * step(0.0, p.y) * step(p.y, 1.0));
        }

        half4 main(float2 uv) {
            float2 a = place(uv, _TextureAspect, _Contain);
            float2 b = place(uv, _NextTextureAspect, _Contain);
            half3 color = mix(_MainTex.eval(a).rgb * light(a), _NextTex.eval(b).rgb * light(b), half(_Blend));
            // Dark behind its title, as the other screens' own pictures are.
            return half4(mix(color, half3(0.07, 0.063, 0.2), half(0.94 * saturate((0.375 - uv.y) / 0.234))), 1);
        }
        """);
}
