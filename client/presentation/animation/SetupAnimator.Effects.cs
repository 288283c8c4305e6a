using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

// Abilities, arts and healing: light and words over the cards.
public sealed partial class SetupAnimator
{
    const float ArtsLift = 26;

    static readonly Color TriggeredLight = new(1, 0.78f, 0.3f);
    static readonly Color TextRim = new(0.02f, 0.03f, 0.08f);

    public IEnumerator AnimateActivation(CardView? view, Vector2 center, bool gift, string title) =>
        Sequence(gift ? "gift" : "collab", "pulse", view?.Instance, "field", "field", center, center, 0, PresentationVisibility.Public,
            style => Activation(center, gift, title, style), [view]);

    public IEnumerator AnimateArtsDeclare(CardView? view, Color color) =>
        Sequence("arts", "arts", view?.Instance, "field", "field", default, default, 0, PresentationVisibility.Public, style => ArtsDeclare(view, color, style), [view]);

    public IEnumerator AnimateBattleSignal(CardView? attacker, Vector2 target, Color tint, string art) =>
        Sequence("battle", "arts", attacker?.Instance, "field", "field", default, target, 0, PresentationVisibility.Public,
            style => BattleSignal(attacker, target, tint, style), [attacker], source: art);

    public IEnumerator AnimateHeal(CardInstance? card, Vector2 center, int amount, CardView? target, string? source = null, int sourceCardId = 0) =>
        Sequence("heal", "pulse", card, "field", "field", center, center, amount, PresentationVisibility.Public,
            style => Heal(center, amount, target, style), [target], source: source, sourceCardId: sourceCardId);

    IEnumerator Activation(Vector2 center, bool gift, string title, PresentationManifest.Style style)
    {
        var pulse = SpawnPulse(center, new(250, 250), gift ? ActionPulseKind.Gift : ActionPulseKind.Collab, gift ? TriggeredLight : SelectedTalentTheme.Accent);
        var text = title == "" ? null : SpawnText("ActivationTitle", title, 25, new(360, 42));
        try
        {
            yield return Motion.PlayReal(style.Seconds(gift ? 0.6f : 0.44f), share =>
            {
                var alpha = Motion.Swell(share);
                pulse?.Frame(share, alpha);
                ShowText(text, center + new Vector2(0, 126 + 14 * share), new(1, 0.93f, 0.73f, alpha));
            });
        }
        finally
        {
            ReleasePulse(pulse);
            ReleaseTemporary(text?.Node);
        }
    }

    /// <summary>The member rises, glows for as long as a name takes to read, and comes down again.</summary>
    IEnumerator ArtsDeclare(CardView? view, Color color, PresentationManifest.Style style)
    {
        const float Rise = 0.22f, Hold = 0.55f, Fall = 0.2f;

        if (!view.IsAlive()) yield break;
        var home = view.Node.Position;
        var lift = ArtsLift * style.Intensity;
        using var front = InFront(view);
        var pulse = SpawnPulse(CardCenter(view), 1.35f * view.Node.Rect.Size, ActionPulseKind.Charge, color);
        try
        {
            yield return Motion.Play(style.Seconds(Rise), share => Show(Motion.Smooth(share), 0.2f * Motion.Smooth(share)), view);
            var hold = style.Seconds(Hold);
            yield return Motion.Play(hold, share => Light((0.6f + 0.3f * MathF.Sin(12 * share * hold)) * style.Intensity, 0.2f + 0.6f * share), view);
            yield return Motion.Play(style.Seconds(Fall), share => Show(1 - Motion.Smooth(share), 0.8f + 0.2f * Motion.Smooth(share)), view);
        }
        finally
        {
            ReleasePulse(pulse);
            if (IsOurs(view))
            {
                view.Node.Position = home;
                view.SetGlow(null);
                view.Surface.SetHeight(0);
            }
        }

        void Show(float height, float progress)
        {
            view.Node.Position = home + new Vector2(0, lift * height);
            view.Surface.SetHeight(0.25f * height);
            Light(0.85f * style.Intensity * height, progress);
            if (pulse.IsAlive()) pulse.Node.Position = CardCenter(view);
        }

        void Light(float alpha, float progress)
        {
            view.SetGlow(color.WithAlpha(alpha));
            pulse?.Frame(progress, alpha);
        }
    }

    /// <summary>Light flies from the attacker to her target, and she strikes after it.</summary>
    IEnumerator BattleSignal(CardView? attacker, Vector2 target, Color tint, PresentationManifest.Style style)
    {
        if (!attacker.IsAlive()) yield break;
        var start = CardCenter(attacker);
        if (SpawnPulse(start, new(110, 110), ActionPulseKind.Travel, tint) is not { } pulse) yield break;
        using var front = InFront(attacker);
        var way = target - start;
        var home = attacker.Node.Position;
        var strike = way == default ? default : Vector2.Normalize(way) * 34 * style.Intensity;
        pulse.Node.Rotation = Rotation.Z(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        try
        {
            yield return Motion.PlayReal(style.Seconds(0.32f), share =>
            {
                pulse.Node.Position = start + way * Motion.Smooth(share);
                pulse.Frame(share, 0.1f + 0.9f * Motion.Swell(share));
                attacker.Node.Position = home + strike * Strike(share);
            }, attacker);
        }
        finally
        {
            ReleasePulse(pulse);
            if (IsOurs(attacker)) attacker.Node.Position = home;
        }
    }

    /// <summary>A little back, then forward at once, and home again.</summary>
    static float Strike(float share)
    {
        const float Back = 0.25f, Forward = 0.45f;
        return share < Back ? -0.25f * Motion.Smooth(share / Back)
            : share < Forward ? -0.25f + 1.25f * Motion.Smooth((share - Back) / (Forward - Back))
            : 1 - Motion.Smooth((share - Forward) / (1 - Forward));
    }

    IEnumerator Heal(Vector2 center, int amount, CardView? target, PresentationManifest.Style style)
    {
        target?.ShowHealth();
        if (amount <= 0 || SpawnText("HealAmount", $"+{amount}", 32, new(160, 70)) is not { } text) yield break;
        try
        {
            yield return Motion.PlayReal(style.Seconds(0.65f), share =>
                ShowText(text, center + new Vector2(0, 24 + 70 * style.Intensity * share), new(0.35f, 1, 0.6f, 1 - share * share)));
        }
        finally
        {
            ReleaseTemporary(text.Node);
        }
    }

    /// <summary>The middle of a card, measured on the animation layer.</summary>
    Vector2 CardCenter(CardView? view) =>
        view.IsAlive() && AnimationLayer is { } layer ? BoardPresenter.OnLayer(layer, view.Node, view.Node.Rect.Center) : default;

    /// <summary>Draws a card's place above all other places as long as the card moves beyond it.</summary>
    static IDisposable InFront(CardView view) => new Raised(view.Node.Parent!);

    /// <summary>What is cancelled puts things in order one frame late, when the board has its cards back already.</summary>
    static bool IsOurs(CardView view) => view.IsAlive() && view.IsPresentationBusy;

    ActionPulseGraphic? SpawnPulse(Vector2 center, Vector2 size, ActionPulseKind kind, Color tint)
    {
        if (Decorate($"Action_{kind}", size) is not { } node) return null;
        node.Position = center;
        return node.Add<ActionPulseGraphic>(pulse => pulse.Configure(kind, tint));
    }

    void ReleasePulse(ActionPulseGraphic? pulse) => ReleaseTemporary(pulse?.Node);

    Label? SpawnText(string name, string text, float fontSize, Vector2 size)
    {
        if (Decorate(name, size) is not { } node) return null;
        node.Add<Outline>(line => line.Offset = new(1.5f, -1.5f));
        var label = node.Write(fontSize, bold: true);
        (label.Text, label.HorizontalOverflow, label.VerticalOverflow) = (text, HorizontalOverflow.Overflow, VerticalOverflow.Overflow);
        MobileUi.GrowText(label);
        return label;
    }

    static void ShowText(Label? text, Vector2 center, Color color)
    {
        if (!text.IsAlive()) return;
        (text.Node.Position, text.Color) = (center, color);
        // Its four copies lie over each other: they have to fade faster than the text, or a dark ghost remains.
        text.Node.Get<Outline>()!.Color = TextRim.WithAlpha(0.9f * color.A * color.A * color.A);
    }

    Node? Decorate(string name, Vector2 size)
    {
        if (AnimationLayer is null) return null;
        var node = new Node(name, AnimationLayer);
        LayAt(node, default, size);
        TrackTemporary(node);
        return node;
    }

    sealed class Raised : IDisposable
    {
        readonly Node place;
        readonly int index;

        public Raised(Node place)
        {
            (this.place, index) = (place, place.Index);
            place.SetAsLastChild();
        }

        public void Dispose()
        {
            if (place.IsAlive()) place.Index = index;
        }
    }
}
