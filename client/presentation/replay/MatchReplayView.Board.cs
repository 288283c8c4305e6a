using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

// One moment: both players' cards, and what had been said and done until then.
public sealed partial class MatchReplayView
{
    const int MostHandTiles = 12;

    static readonly ControlColors Still = new() { Highlighted = Color.White, Pressed = Color.White, Selected = Color.White };
    static readonly Color Overlay = new(0.015f, 0.018f, 0.035f, 0.995f);

    public void Render()
    {
        var frame = cursor.Current;
        var view = frame.Views[selected];
        title.Text = Loc.T("replay.title",
            frame.Turn, PhaseHudView.LabelFor((Phase)frame.Phase), frame.Index + 1, replay.Frames.Count, NameOf(view), string.Format(null, "{0:0.#}", speed));
        position.SetQuietly(frame.Index);
        for (var i = board.Children.Count - 1; i >= 0; i--) board.Children[i].Destroy();
        for (var i = 0; i < view.Players.Count; i++) ShowPlayer(view.Players[i], i * 0.5f);
        log.Text = ReplayLog.Until(replay, frame);
        // The present moment stands at the end.
        log.Node.RebuildLayout();
        log.Node.Parent!.Get<ScrollView>()!.VerticalPosition = 0;
    }

    void ShowPlayer(ReplayPlayer player, float bottom)
    {
        Write(Area(board, "Player", 0, bottom + 0.47f, 1, bottom + 0.5f), 20, PlayerNames.Shown(player.Name));
        for (var i = 0; i < player.Zones.Count; i++)
            Write(Area(board, "Zone", 0, bottom + 0.04f + i * 0.047f, 0.2f, bottom + 0.04f + (i + 1) * 0.047f), 16, $"{PlaceNames.Of(player.Zones[i].Zone)} · {player.Zones[i].Count}");

        var hand = Zone("hand").Take(MostHandTiles).ToList();
        for (var i = 0; i < hand.Count; i++) AddTile(hand[i], 0.22f + i * 0.062f, bottom + 0.01f, 0.057f, 0.1f);
        if (Zone("oshi").FirstOrDefault() is { } oshi) AddTile(oshi, 0.22f, bottom + 0.21f, 0.1f, 0.2f);
        // Six in the back row move closer together, or the last would lie on the log.
        var step = player.Stacks.Exists(stack => stack is { Zone: "back", Slot: >= BoardLayout.BackCount }) ? 0.108f : 0.125f;
        foreach (var stack in player.Stacks) ShowStack(stack, bottom, step);

        IEnumerable<ReplayCard> Zone(string name) => player.Zones.Find(zone => zone.Zone == name)?.Cards ?? [];
    }

    void ShowStack(ReplayStack stack, float bottom, float step)
    {
        var back = stack.Zone == "back";
        var x = stack.Zone switch { "center" => 0.35f, "collab" => 0.475f, _ => 0.35f + stack.Slot * step };
        var y = bottom + (back ? 0.17f : 0.33f);
        if (stack.Cards.LastOrDefault() is { } top)
        {
            var tile = AddTile(top, x, y, 0.1f, back ? 0.105f : 0.13f);
            if (stack.Resting) tile.Rotation = Rotation.Z(90);
        }
        Write(Area(board, "Stats", x, y - 0.035f, x + 0.11f, y), 14, Loc.T("replay.stats", PlaceNames.Of(stack.Zone), stack.Damage, stack.Attached.Count));
    }

    Node AddTile(ReplayCard card, float x, float y, float width, float height)
    {
        var tile = Area(board, "Card", x, y, x + width, y + height);
        var picture = tile.Add<Picture>(picture => picture.PreserveAspect = true);
        if (card.Definition == 0)
        {
            (picture.Sprite, picture.PointerTarget) = (CardArtLibrary.CardBack, false);
            return tile;
        }
        var fallback = Write(new Node("Fallback", tile).Stretch(), 12, $"{(DefinitionOf(card) is { } known ? CardText.Name(known) : card.Name)}\n{card.Number}");
        CardArtBinding.WithFoil(picture, DefinitionOf(card), thumbnail: true, priority: 1, art => fallback.Node.Active = art is null);
        // The whole tile takes the click, also while its picture is on its way.
        new Node("Touch", tile).Stretch().Add<Picture>(touch => touch.Color = Color.Clear);
        tile.Add<Button>(button => (button.Colors, button.Click) = (Still, () => Inspect(card)));
        return tile;
    }

    static CardDefinition? DefinitionOf(ReplayCard card) => CardCatalog.Variant(card.Number, card.Definition);

    /// <summary>Shows one card with everything it says.</summary>
    public void Inspect(ReplayCard card)
    {
        playing = false;
        if (DefinitionOf(card) is not { } definition) return;
        var overlay = Area(Node, "ReplayInspect", 0, 0, 1, 1);
        overlay.Add<Picture>(picture => picture.Color = Overlay);
        var art = Area(overlay, "Art", 0.06f, 0.1f, 0.43f, 0.9f).Add<Picture>(picture => picture.PreserveAspect = true);
        CardArtBinding.WithFoil(art, definition, thumbnail: false, priority: 3);
        Area(overlay, "Page", 0.465f, 0.1f, 0.955f, 0.9f).Surface(LogColor).Add<KeepClear>();
        art.Node.Add<KeepClear>();
        var text = Scrolling(Area(overlay, "Info", 0.48f, 0.13f, 0.94f, 0.87f), "Text", 22, null);
        CardInfoGraphicView.Show(text, definition, null, scrollContent: true, expanded: false);
        var close = Area(overlay, "Close", 0.82f, 0.91f, 0.95f, 0.97f).AddButton(out var caption, 20, ButtonColor);
        caption.Text = Loc.T("replay.close_card");
        close.Click = overlay.Destroy;
    }

    /// <summary>Whose eyes a view is seen through.</summary>
    static string NameOf(ReplayView view) => view.Perspective switch
    {
        nameof(ViewPerspective.Seat0) => PlayerNames.Shown(view.Players[0].Name),
        nameof(ViewPerspective.Seat1) => PlayerNames.Shown(view.Players[1].Name),
        _ => Loc.T("replay.spectator"),
    };
}
