using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Lets a small card's finish shine while somebody points at it. Dozens shining at once hide what is printed on them, and cost every frame.</summary>
public sealed class FinishOnHover : Component
{
    CardImageFinish? finish;

    public Picture? Art { get; set; }

    protected override void OnCreated() => finish = Art?.Node.Add<CardImageFinish>(added => added.Enabled = false);

    protected override void OnPointerEnter(PointerEvent pointer) => Shine(pointer.IsMouse);

    protected override void OnPointerExit(PointerEvent pointer) => Shine(false);

    protected override void OnDisabled() => Shine(false);

    void Shine(bool on)
    {
        if (finish.IsAlive()) finish.Enabled = on;
    }
}
