using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.Qa;

namespace VeskaTCG.View;

// What lies in each zone, and how.
public sealed partial class BoardPresenter
{
    const float HiddenHandCardW = 24;
    const float HiddenHandMargin = 4;

    readonly List<CardView> localHandViews = [];

    void RenderSide(Player player, PlayerSide side)
    {
        RenderOshi(player, side);
        RenderStack(new(side, ZoneId.Center, 0), player.Stage.Center);
        RenderStack(new(side, ZoneId.Collab, 0), player.Stage.Collab);
        for (var i = 0; i < player.Stage.Back.Count; i++)
            RenderStack(new(side, ZoneId.Back, i), player.Stage.Back[i]);
        RenderLife(player, side);
        RenderPile(new(side, ZoneId.Deck, 0), player.Deck, faceDown: true);
        RenderPile(new(side, ZoneId.CheerDeck, 0), player.CheerDeck, faceDown: true, cheerBack: true);
        RenderPile(new(side, ZoneId.VeskaPower, 0), player.VeskaPower, faceDown: true);
        RenderPile(new(side, ZoneId.Archive, 0), player.Archive, faceDown: false);
        RenderHand(player, side);
    }

    void RenderOshi(Player player, PlayerSide side)
    {
        if (player.Oshi is not { } oshi) return;
        var place = new Place(side, ZoneId.Oshi, 0);
        if (CanPresent(place, oshi) && SpawnFilling(place) is { } entry && entry.Update(oshi, null, faceDown: false, cheerBack: false, 0))
        {
            FillSlot(entry.View);
            entry.View.BindCard(oshi, faceDown: false);
            if (side == PlayerSide.Opponent) entry.View.UpsideDown();
        }
        GetCardViewAt(side, ZoneId.Oshi, 0)?.SetSpState(oshi.Definition.Skills.Any(OshiSkills.IsSp), player.SpOshiSkillUsedThisGame);
        NoteSpSkill(player);
    }

    void RenderStack(Place place, VeskamemStack? stack)
    {
        if (stack is null || !CanPresent(place, stack.TopCard, stack) || SpawnFilling(place) is not { } entry) return;
        var (view, information) = (entry.View, Information!);
        var faceDown = !information.CanSee(stack.TopCard);
        if (entry.Update(stack.TopCard, stack, faceDown, cheerBack: false, 0))
        {
            FillSlot(view);
            // Whoever has been seen keeps her face until the board shows where she went.
            view.BindStack(stack, faceDown);
            view.ReadStackProjection = () => information.Stack(stack);
            if (place.Side == PlayerSide.Opponent) view.UpsideDown();
        }
        Highlight(view, stack);
    }

    void RenderPile(Place place, Zone<CardInstance> pile, bool faceDown, bool cheerBack = false)
    {
        if (pile.Count == 0) return;
        var top = pile.Cards[^1];
        if (!CanPresent(place, top) || SpawnFilling(place) is not { } entry) return;
        if (!entry.Update(top, null, faceDown, cheerBack, pile.Count)) return;
        FillSlot(entry.View);
        entry.View.BindPile(top, pile.Count, faceDown, cheerBack);
        entry.View.SetHoverPresentation(place.Zone == ZoneId.Archive);
        if (place.Zone == ZoneId.VeskaPower) entry.View.Landscape();
        if (place.Side == PlayerSide.Opponent) entry.View.UpsideDown();
    }

    void RenderLife(Player player, PlayerSide side)
    {
        if (BoardView?.GetSlot(side, ZoneId.Life, 0) is not { } slot) return;
        for (var i = 0; i < player.Life.Count; i++)
        {
            var card = player.Life.Cards[i];
            var place = new Place(side, ZoneId.Life, card.InstanceId);
            if (!CanPresent(place, card)) continue;
            var entry = Spawn(slot.Node, place);
            if (entry.Update(card, null, faceDown: true, cheerBack: true, 0))
                entry.View.BindProjected(card, Information!, cheerBack: true);
            if (!entry.View.IsPresentationBusy && entry.View.Node.Parent == slot.Node) entry.View.Node.Index = i;
        }
        LifeCounterView.Set(side, player.Life.Count);
    }

    void RelayoutLife(PlayerSide side, Player player)
    {
        if (BoardView?.GetSlot(side, ZoneId.Life, 0) is not { } slot || slot.Get<LifeStack>() is not { } stack) return;
        foreach (var card in slot.Node.Children)
            if (card.Get<CardView>() is { IsPresentationBusy: true })
                return;
        stack.Capacity = Math.Max(1, player.Life.Count);
    }

    void RenderHand(Player player, PlayerSide side)
    {
        var local = side == PlayerSide.Player;
        if (local) localHandViews.Clear();
        if (local && HideLocalHand || BoardView?.GetSlot(side, ZoneId.Hand, 0) is not { } slot) return;
        var mine = Information!.Controls(player);
        var faceDown = !mine && !TestingRules.ManualOpponent;
        var size = HandCardSize(slot, faceDown);
        for (var i = 0; i < player.Hand.Count; i++)
        {
            var card = player.Hand.Cards[i];
            var place = new Place(side, ZoneId.Hand, card.InstanceId);
            if (!CanPresent(place, card)) continue;
            var entry = Spawn(slot.Node, place);
            var view = entry.View;
            if (entry.Update(card, null, faceDown, cheerBack: false, 0))
            {
                view.Node.Place(Anchor.Center, view.Node.Position, size);
                var wish = view.Node.GetOrAdd<LayoutElement>();
                (wish.PreferredWidth, wish.PreferredHeight, wish.Ignored) = (size.X, size.Y, local);
                if (mine || faceDown) view.BindProjected(card, Information, cheerBack: false);
                else view.BindCard(card, faceDown: false);
                // The player knows the own hand: a card that leaves it keeps its face until it is shown where it goes.
                if (mine) view.VisibilityGuard = null;
                if (faceDown) view.UpsideDown();
            }
            view.SetHandPresentation(local);
            if (local) localHandViews.Add(view);
            else view.Node.Index = i;
        }
        if (!local) return;
        var fan = slot.Node.GetOrAdd<HandFanLayout>();
        fan.PresentationLocked = HandIsArriving;
        fan.SetCards(localHandViews);
    }

    bool HandIsArriving() => handArrivals.Count > 0;

    /// <summary>The opponent's hidden hand is a row of narrow strips.</summary>
    static Vector2 HandCardSize(CardSlot slot, bool hidden) =>
        hidden ? new(HiddenHandCardW, slot.Node.Height - HiddenHandMargin) : new(BoardLayout.CardW, BoardLayout.CardH);

    static void FillSlot(CardView view)
    {
        view.Node.Pivot = Anchor.Center;
        view.Node.Stretch();
        view.Node.Scale = Vector3.One;
        view.Node.Rotation = Rotation.Z(0);
    }
}
