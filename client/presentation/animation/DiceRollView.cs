using System.Collections;
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Rolls a die over the board, until it shows its number.</summary>
public sealed partial class DiceRollView : Component
{
    const float FallSeconds = 0.48f;
    const float LandSeconds = 0.56f;
    const float SettleSeconds = 0.27f;
    const float HoldSeconds = 1;
    const float FadeSeconds = 0.2f;
    const float FallHeight = 170;

    DiceVolumeGraphic? volume;
    ActionPulseGraphic? shadow;
    Node? plate;
    Vector2 home;
    Vector3 homeScale = Vector3.One;
    float contactY;
    Quaternion shownOrientation = Quaternion.Identity;
    bool rolling;
    int epoch;
    int visualRoll;

    // What the scene supplies; built here unless it does.
    public Group? Group { get; set; }

    /// <summary>The die's place, with a flat die in it that the rolling one replaces.</summary>
    public Node? Box { get; set; }
    public IReadOnlyList<Picture> Pips { get; set; } = [];
    public Label? Caption { get; set; }

    float Size => Math.Min(Box!.Width, Box.Height);

    /// <summary>One roll, after all that were asked for before it. Whoever waits for the die waits for this routine.</summary>
    /// <param name="value">What the die shows.</param>
    /// <param name="natural">What it showed before a card changed it; 0 or less when none has.</param>
    public IEnumerator Show(int value, int natural)
    {
        if (Box is null) yield break;
        while (rolling) yield return null;
        rolling = true;
        var ticket = epoch;
        var landing = DiceVolumeGraphic.Landing(value);
        try
        {
            EnsureVolume();
            Node.Active = true;
            contactY = DiceVolumeGraphic.GroundY(landing, Size);
            var way = visualRoll++ % 2 == 0 ? 1 : -1;
            SetAlpha(1);
            Tell("");
            // Each begins with how the one before it has left the die.
            foreach (var begin in (Func<IEnumerator>[])[() => Fall(way), () => Land(way, landing), () => Settle(landing)])
                for (var phase = begin(); ticket == epoch && phase.MoveNext();) yield return null;
            if (ticket != epoch) yield break;

            Pose(landing, default, 1, 0);
            Tell(natural <= 0 || natural == value ? Loc.T("log.die", value) : Loc.T("log.die_was", value, natural));
            yield return Wait.RealSeconds(HoldSeconds);
            for (var fade = Phase(FadeSeconds, share => SetAlpha(1 - share)); ticket == epoch && fade.MoveNext();) yield return null;
        }
        finally
        {
            if (ticket == epoch)
            {
                rolling = false;
                SetAlpha(0);
                if (Box.IsAlive()) Pose(landing, default, 1, 0);
            }
        }
    }

    /// <summary>Places die and shadow for one frame.</summary>
    /// <param name="orientation">How the die is turned.</param>
    /// <param name="offset">How far it is from its place.</param>
    /// <param name="scale">How large it is.</param>
    /// <param name="hop">How high it is above the table.</param>
    public void Pose(Quaternion orientation, Vector2 offset, float scale, float hop)
    {
        if (Box is null) return;
        shownOrientation = orientation;
        Box.Position = home + offset + new Vector2(0, contactY + hop - DiceVolumeGraphic.GroundY(orientation, Size) * scale);
        Box.Scale = homeScale * scale;
        Box.Rotation = Quaternion.Identity;
        volume?.Pose(orientation, SelectedTalentTheme.Accent);
        if (shadow is null) return;
        shadow.Node.Position = home + offset + new Vector2(0, contactY);
        var height = Math.Clamp(hop / FallHeight, 0, 1);
        shadow.Frame(height, 1 - 0.7f * height);
    }

    public void SetAlpha(float alpha)
    {
        if (Group is not null) (Group.Alpha, Group.Interactable, Group.BlocksPointer) = (alpha, false, false);
    }

    void Tell(string text)
    {
        if (plate is not null) plate.Active = text != "";
        if (Caption is null) return;
        (Caption.Text, Caption.Font) = (text, Loc.CurrentFont());
        MobileUi.GrowText(Caption);
    }

    protected override void OnCreated()
    {
        if (Box is null) Build();
        (home, homeScale) = (Box!.Position, Box.Scale);
        // The die is computed once, and not in the middle of its first roll.
        Task.Run(static () => DiceGeometry3D.Lean);
        SetAlpha(0);
    }

    protected override void OnDisabled()
    {
        rolling = false;
        epoch++;
        SetAlpha(0);
        if (Box is not null) (Box.Position, Box.Scale, Box.Rotation) = (home, homeScale, Quaternion.Identity);
    }

    /// <summary>In from the side, falling and tumbling.</summary>
    IEnumerator Fall(int way)
    {
        var launch = Rotation.Euler(143, 218 * way, 76);
        return Phase(FallSeconds, u => Pose(
            launch.Then(Rotation.Euler(540 * u, 360 * u * way, 180 * u)), new Vector2(-150 * way, 35) * (1 - u), 1, FallHeight * (1 - u * u)));
    }

    /// <summary>Two shrinking bounces, in which the number comes to the front.</summary>
    IEnumerator Land(int way, Quaternion landing)
    {
        var impact = shownOrientation;
        return Phase(LandSeconds, u => Pose(
            Quaternion.Slerp(impact.Then(Rotation.Euler(180 * u * way, 120 * u, 80 * u * way)), landing, u * u),
            new(22 * way * MathF.Sin(MathF.PI * u) * (1 - u), 0), 1, 32 * MathF.Abs(MathF.Sin(2 * MathF.PI * u)) * (1 - u)));
    }

    IEnumerator Settle(Quaternion landing)
    {
        var stopped = shownOrientation;
        return Phase(SettleSeconds, u => Pose(Quaternion.Slerp(stopped, landing, 1 - MathF.Pow(1 - u, 3)), default, 1, 0));
    }

    /// <summary>Calls this every frame with the share of the time that has passed, and with 1 at its end.</summary>
    static IEnumerator Phase(float seconds, Action<float> pose)
    {
        for (var time = 0f; time < seconds;)
        {
            time += Clock.UnscaledDelta;
            pose(Math.Min(time / seconds, 1));
            yield return null;
        }
    }

    void EnsureVolume()
    {
        if (volume is not null) return;
        foreach (var flat in Pips) flat.Enabled = false;
        if (Box!.Get<Picture>() is { } face) face.Enabled = false;
        if (Box.Get<Outline>() is { } outline) outline.Enabled = false;
        volume = new Node("DieVolume", Box).Stretch().Add<DiceVolumeGraphic>();
        var contact = new Node("DieContact", Box.Parent!) { AnchorMin = Box.AnchorMin, AnchorMax = Box.AnchorMax, Pivot = Anchor.Center, Size = new(260, 140), Scale = new(1.7f) };
        contact.Index = Box.Index;
        shadow = contact.Add<ActionPulseGraphic>(pulse => pulse.Configure(ActionPulseKind.ContactShadow, Color.Black, 0.55f));
    }
}
