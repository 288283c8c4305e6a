using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The extra damage of a declared art, beside the member who uses it.</summary>
public sealed class DeclaredArtBonusView : Component
{
    public int Amount { get; private set; }

    public void Show(CardView? widget, int amount) => Amount = amount;

    public void Close() => Amount = 0;
}
