using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Light in three layers around a sign, which changes its colour under the pointer.</summary>
public sealed class RpsHoverAura : Component
{
    static readonly Color Blue = new(0.15f, 0.65f, 1);
    static readonly Color Green = new(0.25f, 1, 0.45f);

    // From the outermost inwards.
    static readonly (float Distance, float Alpha)[] Layers = [(9, 0.1f), (6, 0.25f), (3, 0.75f)];

    Outline[]? layers;
    Button? button;

    /// <summary>Puts the light on an image. With a button it shows whether that can be pressed.</summary>
    public static RpsHoverAura Attach(Picture image, Button? button)
    {
        var aura = image.Node.GetOrAdd<RpsHoverAura>();
        aura.button = button;
        aura.layers ??= [.. Layers.Select(layer => image.Node.Add<Outline>(outline => outline.Offset = new(layer.Distance)))];
        aura.Enabled = true;
        foreach (var layer in aura.layers) layer.Enabled = true;
        aura.Paint();
        return aura;
    }

    protected override void OnUpdate() => Paint();

    void Paint()
    {
        if (layers is null) return;
        var usable = button?.Interactable ?? true;
        // The button lies over the image and takes its pointer events.
        var color = usable && button?.Node.ContainsScreenPoint(Pointer.Position) == true ? Green : Blue;
        for (var i = 0; i < layers.Length; i++) layers[i].Color = color.WithAlpha(Layers[i].Alpha * (usable ? 1 : 0.4f));
    }
}
