using VeskaTcg.Platform;

namespace VeskaTCG.Decks;

/// <summary>Lets a right click do something of its own.</summary>
public sealed class RightClickRelay : Component
{
    public Action? Clicked { get; set; }

    protected override void OnClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Secondary) Clicked?.Invoke();
    }
}
