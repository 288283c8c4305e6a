/*
 * Turns a member's stack or a zone into board coordinates, a card size or a card view. TryLocate
 * finds the stack on its player's stage, SideOf turns the player into a near or far side, and the
 * presenter supplies the slot. The local player is asked for anew on each read, so a position
 * holds only while the seats stay as they are.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTCG.Game;

/// <summary>Where on the board a member or a pile is.</summary>
/// <param name="localPlayer">Who sits at the near side now.</param>
sealed class BoardPlaces(BoardPresenter presenter, Func<Player> localPlayer)
{
    static readonly Vector2 BoardCenter = new(960, 540);
    static readonly Vector2 RivalHandCenter = new(960, 1059);

    /// <summary>The size of a card in the front row.</summary>
    public static Vector2 FrontCardSize { get; } = new(BoardLayout.FrontCardW, BoardLayout.FrontCardH);

    public Player Local => localPlayer();

    /// <summary>
    /// An index outside the back row gives null, as do a null slot and other zones.
    /// </summary>
    public static VeskamemStack? StackAt(Player player, CardSlot? slot) => slot?.Zone switch
    {
        ZoneId.Center => player.Stage.Center,
        ZoneId.Collab => player.Stage.Collab,
        ZoneId.Back => player.Stage.Back.ElementAtOrDefault(slot.Index),
        _ => null,
    };

    /// <summary>
    /// Zone and index mean something only on true; a stack found nowhere leaves Back and -1.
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

    public Vector2 SlotCenter(PlayerSide side, ZoneId zone, int index)
    {
        // A slot at (100, 200) sized 80 by 120 gives (140, 260).
        if (presenter.BoardView?.GetSlot(side, zone, index) is { } slot) return slot.Rect.Position + slot.Rect.Size / 2;
        return (side, zone) == (PlayerSide.Opponent, ZoneId.Hand) ? RivalHandCenter : BoardCenter;
    }

    public Vector2 SlotCenter(ZoneId zone, int index) => SlotCenter(PlayerSide.Player, zone, index);

    /// <summary>
    /// On false the center is (0, 0), so check the result first; CenterOf falls back to the middle
    /// of the board instead.
    /// </summary>
    public bool TryCenterOf(Player player, VeskamemStack? stack, out Vector2 center, out Vector2 size)
    {
        var found = TryLocate(player, stack, out var zone, out var index);
        center = found ? SlotCenter(SideOf(player), zone, index) : default;
        size = found ? SizeAt(zone) : FrontCardSize;
        return found;
    }

    public Vector2 CenterOf(Player player, VeskamemStack? stack) => TryCenterOf(player, stack, out var center, out _) ? center : BoardCenter;

    public CardView? ViewOf(Player player, VeskamemStack? stack) =>
        TryLocate(player, stack, out var zone, out var index) ? presenter.GetCardViewAt(SideOf(player), zone, index) : null;

    /// <summary>
    /// Whoever isn't the local player counts as the opponent, null included.
    /// </summary>
    public PlayerSide SideOf(Player? player) => player == Local ? PlayerSide.Player : PlayerSide.Opponent;

    public static Vector2 SizeAt(ZoneId zone) => zone == ZoneId.Back ? new(BoardLayout.BackCardW, BoardLayout.BackCardH) : FrontCardSize;
}
