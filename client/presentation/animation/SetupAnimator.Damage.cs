using System.Collections;
using System.Globalization;
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

// A hit, and the tokens that it leaves on the member.
public sealed partial class SetupAnimator
{
    static readonly Color HitLight = new(1, 0.35f, 0.18f);

    public IEnumerator AnimateDamageDrop(Vector2 center, Vector2 size, int amount, CardView? target, string? source = null, int sourceCardId = 0) =>
        Sequence("damage", "damage", target?.Instance, "field", "field", center, center, amount, PresentationVisibility.Public,
            style => DamageDrop(center, size, amount, style, target), [target], source: source, sourceCardId: sourceCardId);

    IEnumerator DamageDrop(Vector2 center, Vector2 size, int amount, PresentationManifest.Style style, CardView? target)
    {
        var values = DamageMarkers.Split(amount);
        if (values.Count == 0) yield break;
        var card = target?.Instance;
        var tokens = new List<Node>();
        try
        {
            yield return DamageImpact(center, size, amount, target, style);
            for (var i = 0; i < values.Count; i++)
            {
                if (SpawnMarker(values[i], size) is not { } token) continue;
                tokens.Add(token);
                yield return DropOne(token, center, size, i, style);
            }
            yield return Wait.Seconds(style.Seconds(0.25f));
        }
        finally
        {
            // They lie there until the board draws the member with all her damage.
            foreach (var token in tokens) LeaveInPlace(token, card);
        }
    }

    IEnumerator DamageImpact(Vector2 center, Vector2 size, int amount, CardView? target, PresentationManifest.Style style)
    {
        const float Length = 0.32f;

        var pulse = SpawnPulse(center, 1.65f * size, ActionPulseKind.Impact, HitLight);
        var number = SpawnText("DamageImpactNumber", string.Create(CultureInfo.InvariantCulture, $"\u2212{amount}"), 42, new(180, 80));
        var (home, scale) = (target?.Node.Position ?? default, target?.Node.Scale ?? default);
        target?.ShowHealth();
        try
        {
            yield return Motion.PlayReal(style.Seconds(Length), share =>
            {
                pulse?.Frame(share, 1 - share);
                // The number jumps out of the card.
                if (number.IsAlive()) number.Node.Scale = new(1 + 0.7f * MathF.Pow(1 - share, 6));
                ShowText(number, center + new Vector2(0, 0.4f * size.Y + 40 * share), new(1, 0.85f, 0.68f, 1 - share * share));
                if (!target.IsAlive()) return;
                var shake = new Vector2(10 * MathF.Sin(5 * MathF.PI * share), 4 * MathF.Sin(3 * MathF.PI * share));
                target.Node.Position = home + shake * (1 - share) * style.Intensity;
                target.Node.Scale = scale * (1 + 0.065f * Motion.Swell(share) * style.Intensity);
            });
        }
        finally
        {
            if (target is not null && IsOurs(target)) (target.Node.Position, target.Node.Scale) = (home, scale);
            ReleasePulse(pulse);
            ReleaseTemporary(number?.Node);
        }
    }

    Node? SpawnMarker(int value, Vector2 size)
    {
        if (DamageMarkers.SpriteFor(value) is not { } sprite) return null;
        var width = DamageMarkers.WidthOf(value, size.X);
        var token = Decorate($"DamageMarker{value}", new(width, width * sprite.Height / sprite.Width));
        token?.Add<Picture>(picture => (picture.Sprite, picture.PreserveAspect, picture.PointerTarget) = (sprite, true, false));
        return token;
    }

    /// <summary>A token falls faster and faster, and is squashed for a moment where it lands.</summary>
    static IEnumerator DropOne(Node token, Vector2 center, Vector2 size, int index, PresentationManifest.Style style)
    {
        var (offset, tilt) = DamageMarkers.Place(index);
        var landing = center + offset * size;
        token.Rotation = Rotation.Z(tilt);
        var picture = token.Get<Picture>();
        yield return Motion.Play(style.Seconds(0.22f), share => token.Position = landing + new Vector2(0, 240 * (1 - share * share)), picture);
        yield return Motion.Play(style.Seconds(0.14f), share =>
        {
            var squash = 0.18f * Motion.Swell(share);
            token.Scale = new(1 + squash, 1 - squash, 1);
        }, picture);
    }
}
