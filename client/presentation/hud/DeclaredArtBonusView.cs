using System.Globalization;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>The extra damage of a declared art, on the card of the member who uses it.</summary>
public sealed class DeclaredArtBonusView : Component
{
    const float FadeIn = 0.2f, FirstScale = 1.35f;

    Group group = null!;
    double opened;

    /// <summary>Shows the bonus; without one, nothing.</summary>
    public static DeclaredArtBonusView? Show(CardView? card, int amount)
    {
        if (!card.IsAlive() || amount == 0) return null;
        var badge = new Node("DeclaredArtsBonus", card.Node) { AnchorMin = new(0.5f, 0.75f), AnchorMax = new(0.5f, 0.75f), Size = new(150, 80) };
        badge.Add<Outline>(line => (line.Color, line.Offset) = (new(0.02f, 0.02f, 0.04f, 0.95f), new(2, -2)));
        badge.Add<Label>(label =>
        {
            (label.Font, label.FontSize, label.Bold, label.Alignment) = (Loc.FontFor(Loc.Current), 52, true, TextAlignment.MiddleCenter);
            (label.Color, label.PointerTarget) = (new(1, 0.88f, 0.32f), false);
            label.Text = amount.ToString("+0;-0", CultureInfo.InvariantCulture);
        });
        return badge.Add<DeclaredArtBonusView>(view =>
        {
            view.group = badge.Add<Group>(group => group.BlocksPointer = false);
            view.opened = Clock.UnscaledTime;
            view.Pulse();
        });
    }

    public void Close()
    {
        if (!this.IsAlive()) return;
        Node.Active = false;
        Node.Destroy();
    }

    protected override void OnUpdate() => Pulse();

    /// <summary>It shrinks onto the card, and then breathes there.</summary>
    void Pulse()
    {
        var age = (float)(Clock.UnscaledTime - opened);
        var shown = Math.Clamp(age / FadeIn, 0, 1);
        group.Alpha = (0.9f + 0.1f * MathF.Sin(4 * age)) * shown;
        Node.Scale = new(FirstScale + (1 - FirstScale) * shown);
        Node.Position = new(0, 4 * MathF.Sin(3 * age));
    }
}
