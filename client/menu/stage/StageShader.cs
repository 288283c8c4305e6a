using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>What the stage's display screens are made of: a picture, and the next one fading in.</summary>
static class StageShader
{
    static Shader? display;

    public static Shader Display => display ??= new("stage display", """
        uniform shader _MainTex;
        uniform shader _NextTex;
        uniform float _TextureAspect;
        uniform float _NextTextureAspect;
        uniform float _ScreenAspect;
        uniform float _Contain;
        uniform float _Blend;

        // Filling crops what is too long; containing leaves room beside it.
        float2 place(float2 uv, float aspect, float contain) {
            float r = aspect / _ScreenAspect;
            float2 size = contain > 0.5 ? float2(max(1.0, 1.0 / r), max(1.0, r)) : float2(min(1.0, 1.0 / r), min(1.0, r));
            return (uv - 0.5) * size + 0.5;
        }

        float inside(float2 p) {
            return step(0.0, p.x) * step(p.x, 1.0) * step(0.0, p.y) * step(p.y, 1.0);
        }

        half4 main(float2 uv) {
            float2 a = place(uv, _TextureAspect, _Contain);
            half3 color = _MainTex.eval(a).rgb;
            // Most screens stand still and are filled: they need no more than this.
            if (_Contain + _Blend > 0.0) {
                // In the room beside a picture it glimmers itself, large and dark.
                color = mix(_MainTex.eval(place(uv, _TextureAspect, 0)).rgb * 0.3, color, half(inside(a)));
                if (_Blend > 0.0) {
                    float2 b = place(uv, _NextTextureAspect, _Contain);
                    half3 next = mix(_NextTex.eval(place(uv, _NextTextureAspect, 0)).rgb * 0.3, _NextTex.eval(b).rgb, half(inside(b)));
                    color = mix(color, next, half(_Blend));
                }
            }
            return half4(color, 1);
        }
        """);
}
