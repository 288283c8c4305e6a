using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Ovandrel Gervasko's mischief with cheers.</summary>
static class Mischief
{
    /// <summary>A cheer of an opposing member moves to another one.</summary>
    public static void MoveOpposingCheer(GameState state, CardInstance source) =>
        Effects.TransferStageCheer(state, source, _ => true, optional: false, state.Opponent(source.Owner));
}
