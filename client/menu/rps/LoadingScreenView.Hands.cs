using System.Collections;
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

// How the two hands move, with their shadows and the light when they meet.
public sealed partial class LoadingScreenView
{
    const int Swings = 3;
    const float Meeting = 92;
    const float WindUpSeconds = 0.15f;
    const float RevealSeconds = 0.38f;
    const float SettleSeconds = 0.58f;
    const float RestingContact = 0.35f;

    static readonly Color RpsCyan = new(0.2f, 0.76f, 1);
    static readonly Color RpsGold = new(1, 0.79f, 0.32f);

    Side player = null!;
    Side opponent = null!;
    Vector2 restOfBackground;

    /// <summary>Raised by every reset; a movement that began before it ends.</summary>
    int presentationVersion;
    bool plainLook;

    IEnumerable<Side> Sides => [player, opponent];

    bool IsShowing(int version) => version == presentationVersion && IsActive;

    void MeetHands()
    {
        player = new("Player", PlayerHand, PlayerIcon, PlayerName, towards: 1);
        opponent = new("Opponent", OpponentHand, OpponentIcon, OpponentName, towards: -1);
    }

    void ConfigurePlainLook()
    {
        if (plainLook) return;
        plainLook = true;
        foreach (var side in Sides) side.BecomePlain();
        foreach (var button in HandButtons)
        {
            if (button is null) continue;
            RpsSelectionFeedback.Attach(button).Enabled = true;
            BecomePlain(button.Target as Picture);
            button.Colors = new() { Highlighted = Color.White, Pressed = Color.White, Selected = Color.White, Disabled = Color.White, Multiplier = button.Colors.Multiplier, FadeSeconds = button.Colors.FadeSeconds };
        }
        if (ChromeGroup is null) return;
        foreach (var side in Sides) side.ShowEffects(ChromeGroup.Node);
    }

    void LeavePlainLook()
    {
        plainLook = false;
        foreach (var side in Sides) side.HideEffects();
        foreach (var button in HandButtons)
            if (button?.Get<RpsSelectionFeedback>() is { } feedback) feedback.Enabled = false;
    }

    static void BecomePlain(Picture? icon)
    {
        if (icon is null) return;
        (icon.Color, icon.PreserveAspect) = (Color.White, true);
        if (icon.Get<RpsHoverAura>() is not { } aura) return;
        aura.Enabled = false;
        foreach (var outline in icon.Node.GetAllInChildren<Outline>(includeInactive: true)) outline.Enabled = false;
    }

    void ResetPresentation()
    {
        presentationVersion++;
        if (player is null) return;
        foreach (var side in Sides) side.Reset();
    }

    /// <summary>Both hands move and tilt as mirror images of each other.</summary>
    void Pose(float inward, float lift, float angle, float scale)
    {
        foreach (var side in Sides) side.Pose(inward, lift, angle, scale);
    }

    void Flash(float progress, float alpha)
    {
        foreach (var side in Sides) side.Burst?.Frame(progress, alpha);
    }

    /// <summary>Shows how far a movement has come, from 0 to 1, until it is over or no longer wanted.</summary>
    IEnumerator Play(int version, float seconds, Action<float> show) => Play(version, seconds, static () => Clock.UnscaledDelta, show);

    IEnumerator PlayInGameTime(int version, float seconds, Action<float> show) => Play(version, seconds, static () => Clock.Delta, show);

    IEnumerator Play(int version, float seconds, Func<float> passed, Action<float> show)
    {
        for (var t = 0f; t < seconds && IsShowing(version);)
        {
            t += passed();
            show(MathF.Min(t / seconds, 1));
            yield return null;
        }
    }

    IEnumerator ThrowPlainly(HandSign mine, HandSign theirs)
    {
        ResetPresentation();
        var version = presentationVersion;
        ShowSigns(HandSign.Rock, HandSign.Rock);
        for (var i = 0; i < Swings; i++)
        {
            var beat = i;
            yield return Play(version, 0.36f - 0.025f * beat, c => Swing(c, beat));
            if (!IsShowing(version)) yield break;
            Pose(0, 0, 0, 1);
        }

        yield return Play(version, WindUpSeconds, t =>
        {
            var d = Smooth(t);
            Pose(-32 * d, 16 * d, -13 * d, 1);
        });
        if (!IsShowing(version)) yield break;
        ShowSigns(mine, theirs);
        yield return Play(version, RevealSeconds, t =>
        {
            var (c, bump) = (EaseOut(t), MathF.Sin(MathF.PI * t));
            Pose(-32 + 124 * c, 16 * (1 - c), -13 * (1 - c), 1 + 0.1f * bump);
            Flash(t, 0.65f * bump);
        });
        if (!IsShowing(version)) yield break;
        Pose(Meeting, 0, 0, 1);
        Flash(1, 0);
    }

    void Swing(float c, int beat)
    {
        var (height, tilt) = (62 + 11f * beat, 6 + 2f * beat);
        var sway = 16 * MathF.Sin(MathF.PI * c);
        if (c < 0.22f)
        {
            var dip = Smooth(c / 0.22f);
            Pose(sway, -12 * dip, -4 * dip, 1);
        }
        else if (c < 0.63f)
        {
            var rise = Smooth((c - 0.22f) / 0.41f);
            Pose(sway, float.Lerp(-12, height, rise), float.Lerp(-4, tilt, rise), 1);
        }
        else
        {
            var fall = 1 - EaseOut((c - 0.63f) / 0.37f);
            Pose(sway, height * fall, tilt * fall, 1);
        }
    }

    IEnumerator SettlePlainly(RpsOutcome outcome)
    {
        var version = presentationVersion;
        var tie = outcome == RpsOutcome.Tie;
        var (winner, loser) = outcome == RpsOutcome.LeftWins ? (player, opponent) : (opponent, player);
        winner.Burst?.Configure(ActionPulseKind.Impact, tie ? RpsCyan : RpsGold, RestingContact);
        yield return Play(version, SettleSeconds, t =>
        {
            var (p, a) = (MathF.Sin(MathF.PI * t), Smooth(t));
            if (tie)
            {
                Pose(Meeting - 15 * p, 0, 0, 1 + 0.04f * p);
                Flash(t, 0.7f * p);
                return;
            }
            winner.Pose(Meeting, 22 * p, 0, 1 + 0.12f * p);
            winner.Burst?.Frame(t, 0.7f * p);
            loser.Pose(Meeting - 62 * a, 0, -9 * a, 1 - 0.08f * a);
            loser.Burst?.Frame(t, 0);
            loser.Fade(1 - 0.52f * a);
        });
        if (!IsShowing(version)) yield break;
        Flash(1, 0);
        winner.Pose(Meeting, 0, 0, 1);
        if (tie) loser.Pose(Meeting, 0, 0, 1);
        else loser.Pose(Meeting - 62, 0, -9, 0.92f);
    }

    void Drift()
    {
        // A hidden screen rests.
        if (Background is null || Get<Group>() is { Alpha: 0 }) return;
        var s = MathF.Sin(0.18f * (float)Clock.Time);
        Background.Position = restOfBackground + new Vector2(26 * s, 12 * s);
        // It fills a window of any shape, and keeps its own.
        var shape = App.Screen.Size.X / App.Screen.Size.Y * BoardLayout.CanvasH / BoardLayout.CanvasW;
        Background.Scale = new((1.06f + 0.015f * s) * MathF.Max(shape, 1 / shape));
    }

    static float Smooth(float x)
    {
        x = Math.Clamp(x, 0, 1);
        return x * x * (3 - 2 * x);
    }

    static float EaseOut(float x) => 1 - MathF.Pow(1 - Math.Clamp(x, 0, 1), 3);
}
