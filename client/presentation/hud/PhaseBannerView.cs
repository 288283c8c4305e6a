using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Announces a phase: a ribbon slides across the middle of the board.</summary>
public sealed class PhaseBannerView : Component
{
    const float InSeconds = 0.45f, HoldSeconds = 1, OutSeconds = 0.55f;
    const float OffscreenX = 1250, DriftX = 45;

    Group group = null!;
    Node box = null!;
    Label label = null!;
    PhaseRibbonGraphic ribbon = null!;
    Routine? running;
    double began;

    public static PhaseBannerView Create(Node layer)
    {
        var group = layer.Add<Group>(group => (group.Alpha, group.Interactable, group.BlocksPointer) = (0, false, false));
        // Between the rival's two rows, where it covers least of the cards and nothing of a fight.
        const float Gap = BoardLayout.MirrorSum - (BoardLayout.BackY + BoardLayout.CardH + BoardLayout.FrontY) / 2;
        var line = new Node("Line", layer).Place(Anchor.BottomLeft, new(BoardLayout.CanvasW / 2, Gap), default);
        var box = new Node("Box", line).Place(Anchor.Center, default, new(820, 112));
        var ribbon = new Node("PhaseRibbon", box).Stretch().Add<PhaseRibbonGraphic>(graphic => graphic.PointerTarget = false);
        var label = new Node("Label", box).Stretch(154, 4, 30, 4).Write(44, bold: true).Fit(28);
        MobileUi.GrowText(label);
        return layer.Add<PhaseBannerView>(view => (view.group, view.box, view.ribbon, view.label) = (group, box, ribbon, label));
    }

    /// <summary>Shows a phase at once, whatever was announced before.</summary>
    public void Announce(string text, Phase phase)
    {
        ribbon.Show(phase, SelectedTalentTheme.Accent);
        if (!IsActive) return;
        label.Text = text;
        began = Clock.UnscaledTime;
        running?.Stop();
        running = StartRoutine(Slide());
    }

    protected override void OnDisabled()
    {
        running?.Stop();
        group.Alpha = 0;
    }

    IEnumerator Slide()
    {
        yield return Motion.Play(InSeconds, share => Show(OffscreenX, DriftX, Motion.Smooth(share), share));
        yield return Motion.Play(HoldSeconds, share => Show(DriftX, -DriftX, share, 1));
        yield return Motion.Play(OutSeconds, share => Show(-DriftX, -OffscreenX, Motion.Smooth(share), 1 - share));
    }

    void Show(float from, float to, float way, float alpha)
    {
        box.Position = new(from + (to - from) * way, 0);
        group.Alpha = alpha;
        ribbon.Sweep((float)(Clock.UnscaledTime - began) / 2);
    }
}
