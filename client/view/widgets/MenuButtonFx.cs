using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Lets a button rise a little, and glow, while it is pointed at.</summary>
public sealed class MenuButtonFx : Component
{
    Button? button;
    Vector2 restAt;
    float amount;
    bool pointerIn;

    public Drawable? Glow { get; set; }

    /// <summary>What rises; the button itself unless set.</summary>
    public Node? Lift { get; set; }

    public float RiseY { get; set; } = 3;
    public float GlowAlpha { get; set; } = 0.5f;
    public float Speed { get; set; } = 7;

    public void Bind(Drawable? glow, Node? lift)
    {
        Glow = glow;
        Lift = lift ?? Lift;
        if (Lift is not null) restAt = Lift.Position;
        Apply(0);
    }

    /// <summary>Takes the present place as the one to rest at, after a layout has moved the button.</summary>
    public void Rebase()
    {
        Lift ??= Node;
        restAt = Lift.Position - new Vector2(0, RiseY * Ease(amount));
    }

    protected override void OnCreated()
    {
        button = Get<Button>();
        Lift ??= Node;
        restAt = Lift.Position;
        Apply(0);
    }

    protected override void OnDisabled()
    {
        (pointerIn, amount) = (false, 0);
        Apply(0);
    }

    protected override void OnPointerEnter(PointerEvent pointer) => pointerIn = true;

    protected override void OnPointerExit(PointerEvent pointer) => pointerIn = false;

    protected override void OnUpdate()
    {
        var target = pointerIn && button.IsAlive() && button.IsUsable ? 1 : 0;
        if (MathF.Abs(amount - target) < 1e-5f) return;
        var step = Speed * Clock.UnscaledDelta;
        amount = target > amount ? MathF.Min(amount + step, target) : MathF.Max(amount - step, target);
        Apply(amount);
    }

    void Apply(float t)
    {
        var eased = Ease(t);
        if (Glow.IsAlive()) (Glow.Color, Glow.Enabled) = (Glow.Color.WithAlpha(eased * GlowAlpha), eased > 0.002f);
        if (Lift.IsAlive()) Lift.Position = restAt + new Vector2(0, eased * RiseY);
    }

    static float Ease(float t) => t * t * (3 - 2 * t);
}
