using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Where on the board a member is.
public sealed partial class TurnController
{
    static readonly Vector2 BoardCenter = new(960, 540);
    static readonly Vector2 RivalHandCenter = new(960, 1059);
    static readonly Vector2 MenuOffset = new(70, -40);

    static VeskamemStack? StackAt(Player player, CardSlot? slot) => slot?.Zone switch
    {
        ZoneId.Center => player.Stage.Center,
        ZoneId.Collab => player.Stage.Collab,
        ZoneId.Back => player.Stage.Back.ElementAtOrDefault(slot.Index),
        _ => null,
    };

    /// <summary>The member in a slot of either side.</summary>
    VeskamemStack? StackOnSlot(CardSlot? slot) =>
        slot is null || state is null ? null : StackAt(slot.Owner == PlayerSide.Opponent ? state.Opponent(local) : local, slot);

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

    Vector2 SlotCenter(PlayerSide side, ZoneId zone, int index)
    {
        if (presenter.BoardView?.GetSlot(side, zone, index) is { } slot) return slot.Rect.Position + slot.Rect.Size / 2;
        return (side, zone) == (PlayerSide.Opponent, ZoneId.Hand) ? RivalHandCenter : BoardCenter;
    }

    Vector2 SlotCenter(ZoneId zone, int index) => SlotCenter(PlayerSide.Player, zone, index);

    bool TryCenterOf(Player player, VeskamemStack? stack, out Vector2 center, out Vector2 size)
    {
        var found = TryLocate(player, stack, out var zone, out var index);
        center = found ? SlotCenter(SideOf(player), zone, index) : default;
        size = found && zone == ZoneId.Back ? new(BoardLayout.BackCardW, BoardLayout.BackCardH) : FrontCardSize;
        return found;
    }

    Vector2 CenterOf(Player player, VeskamemStack? stack) => TryCenterOf(player, stack, out var center, out _) ? center : BoardCenter;

    CardView? ViewOf(Player player, VeskamemStack? stack) =>
        TryLocate(player, stack, out var zone, out var index) ? presenter.GetCardViewAt(SideOf(player), zone, index) : null;

    PlayerSide SideOf(Player? player) => player == local ? PlayerSide.Player : PlayerSide.Opponent;

    static Color GlowColorOf(VeskamemStack? stack) => CardView.CheerColor(stack?.TopDefinition.Color ?? CardColor.Colorless);
}
