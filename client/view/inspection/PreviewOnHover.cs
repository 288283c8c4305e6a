using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Shows a small picture's card large while the pointer rests on it.</summary>
public sealed class PreviewOnHover : Component
{
    public CardDefinition? Definition { get; set; }

    protected override void OnPointerEnter(PointerEvent pointer)
    {
        if (Definition is not null) CardPreviewView.Preview(Definition, null);
    }

    protected override void OnPointerExit(PointerEvent pointer) => CardPreviewView.Clear();

    protected override void OnDisabled() => CardPreviewView.Clear();
}
