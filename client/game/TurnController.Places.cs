/*
 * Translates between a member stack, its zone and index on the stage, and its position on the
 * screen. TryLocate does the search, and the centre, size and card view lookups build on it.
 * SideOf chooses the half of the board by comparing with the local player.
 */
using System.Numerics;
using VeskaTCG.Board;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// Where on the board a member is.
public sealed partial class TurnController
{
    /// <summary>
    /// A missing slot, another zone or a back index out of range gives null.
    /// </summary>
    static VeskamemStack? StackAt(Player player, CardSlot? slot) => slot?.Zone switch
    {
        ZoneId.Center => player.Stage.Center,
        ZoneId.Collab => player.Stage.Collab,
        ZoneId.Back => player.Stage.Back.ElementAtOrDefault(slot.Index),
        _ => null,
    };

    /// <summary>
    /// On false the out values are no real place: Center and 0 for a null stack, Back and -1 for
    /// one not on the stage. The third back member gives Back and 2.
    /// </summary>
    static bool TryLocate(Player player, VeskamemStack? stack, out ZoneId zone, out int index)
    {
        (zone, index) = (ZoneId.Center, 0);
        if (stack is null) return false;
        if (player.Stage.Center == stack) return true;
        zone = ZoneId.Collab;
        if (player.Stage.Collab == stack) return true;
        (zone, index) = (ZoneId.Back, player.Stage.Back.IndexOf(stack));
        return index >= 0;
    }

    /// <summary>
    /// Without a board view or slot, the point 960, 540 stands in.
    /// </summary>
    Vector2 SlotCenter(PlayerSide side, ZoneId zone, int index) =>
        presenter.BoardView?.GetSlot(side, zone, index) is { } slot ? slot.Rect.Position + slot.Rect.Size / 2 : new(960, 540);

    Vector2 SlotCenter(ZoneId zone, int index) => SlotCenter(PlayerSide.Player, zone, index);

    bool TryCenterOf(Player player, VeskamemStack? stack, out Vector2 center, out Vector2 size)
    {
        var found = TryLocate(player, stack, out var zone, out var index);
        center = found ? SlotCenter(SideOf(player), zone, index) : new(960, 540);
        // A stack that was not found may leave zone at Back, so found is tested too; such a stack
        // gets the front size.
        size = found && zone == ZoneId.Back ? new(BoardLayout.BackCardW, BoardLayout.BackCardH) : FrontCardSize;
        return found;
    }

    Vector2 CenterOf(Player player, VeskamemStack? stack)
    {
        TryCenterOf(player, stack, out var center, out _);
        return center;
    }

    CardView? ViewOf(Player player, VeskamemStack? stack) =>
        TryLocate(player, stack, out var zone, out var index) ? presenter.GetCardViewAt(SideOf(player), zone, index) : null;

    /// <summary>
    /// Anyone but the local player counts as the opponent.
    /// </summary>
    PlayerSide SideOf(Player? player) => player == local ? PlayerSide.Player : PlayerSide.Opponent;
}
