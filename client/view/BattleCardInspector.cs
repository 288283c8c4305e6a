using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Shows one card of the match large, with everything that it says and what lies with it.</summary>
public sealed class BattleCardInspector : Component
{
    public static bool IsOpen => false;

    /// <summary>Opens a card of the board, if the player may see it.</summary>
    public static void Show(CardView? view) { }

    /// <summary>Opens a card that the game log names.</summary>
    public static void ShowLoggedDefinition(Canvas? canvas, CardDefinition? definition) { }

    public static void CloseCurrent() { }
}
