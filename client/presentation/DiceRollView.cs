using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Shows a die as it lands.</summary>
public sealed class DiceRollView : Component
{
    public IEnumerator Show(int value, int natural)
    {
        yield break;
    }
}
