using System.Collections;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// What the local player does in the performance phase.
public sealed partial class TurnController
{
    IEnumerator RunPerformancePhase(Player player)
    {
        yield break;
    }

    IEnumerator PickLifeTarget(CardInstance lifeCard, Func<bool>? expired)
    {
        lifeChoice = null;
        yield break;
    }

    void ClearDeclaredArtBonus() => declaredArtBonus?.Close();
}
