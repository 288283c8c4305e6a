/*
 * Draws what lies on top of a card: light, inspection button, SP marker, damage markers and the
 * tray with HP and attached cards. Optional nodes are built on first use and then switched on and
 * off, while damage markers are made anew each time. For a member, ShowCheer fills and activates
 * the tray's cells, and ShowHealth then measures the HP text and lines the cells up behind it.
 * Changes to the tray or the button end in the layout methods, which keep the two apart and the
 * numbers upright.
 */
using System.Globalization;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class CardView
{
    static readonly Vector2 InspectCorner = new(-2, 2);
    static readonly Color SupportMark = new(0.93f, 0.80f, 0.45f);

    (Sprite? Sprite, PictureType Type)[]? originalSwatches;
    Button? inspect;
    /// <summary>
    /// The caller's wish, kept apart from the button's visibility, because CanInspect may change
    /// with each binding.
    /// </summary>
    bool inspectEnabled;
    SpOshiMarkerView? spMarker;

    /// <summary>The colour that stands for a cheer where its sign has no picture.</summary>
    public static Color CheerColor(CardColor color) => color switch
    {
        CardColor.White => new(0.95f, 0.95f, 0.98f),
        CardColor.Green => new(0.36f, 0.78f, 0.42f),
        CardColor.Red => new(0.9f, 0.34f, 0.34f),
        CardColor.Blue => new(0.34f, 0.62f, 0.94f),
        CardColor.Purple => new(0.68f, 0.44f, 0.9f),
        CardColor.Yellow => new(0.96f, 0.84f, 0.32f),
        _ => new(0.75f, 0.75f, 0.78f),
    };

    public void SetHighlighted(bool on)
    {
        if (Highlight is not null) Highlight.Node.Active = on;
    }

    /// <summary>Lights the card from behind; no colour, no light.</summary>
    public void SetGlow(Color? color)
    {
        if (Glow is null) return;
        Glow.Node.Active = color is not null;
        if (color is { } light) Glow.Color = light;
    }

    /// <summary>Offers the small button that opens the card.</summary>
    public void SetInspectionEnabled(bool on)
    {
        inspectEnabled = on;
        // The button is built when first wanted; switching it off later merely hides it.
        if (on && inspect is null)
        {
            var node = new Node("BattleInspectButton", Body).Place(Anchor.BottomRight, InspectCorner, new(30, 26));
            node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(6), PictureType.Sliced, new(0.035f, 0.05f, 0.1f, 0.92f)));
            node.Add<LayoutElement>(element => element.Ignored = true);
            inspect = node.Add<Button>();
            inspect.Click = () => BattleCardInspector.Show(this);
            new Node("BattleInspectLabel", node).Stretch().Add<Label>(label =>
            {
                label.Text = "↗";
                label.Font = Loc.CurrentFont();
                label.FontSize = 22;
                label.Alignment = TextAlignment.MiddleCenter;
                label.PointerTarget = false;
            });
        }
        RefreshInspection();
    }

    /// <summary>Shows on an oshi that her SP skill can still be used.</summary>
    public void SetSpState(bool hasSp, bool used)
    {
        var show = SpOshiMarkers.Available(hasSp, used, IsFaceUp);
        if (show && spMarker is null)
            spMarker = SpOshiMarkerView.Create(new Node("SpOshiAvailable", Node).Place(Anchor.Center, default, default));
        // A marker that was never needed is not built just to be hidden.
        if (spMarker is null) return;
        spMarker.Node.Active = show;
        if (show)
        {
            var width = 0.98f * Node.Width;
            // Aspect is width divided by height: on a node 100 wide the marker is 98 wide and 98 /
            // Aspect high.
            spMarker.Node.Size = new(width, width / SpOshiMarkers.Aspect);
            spMarker.Bind(visibleDefinition);
        }
        spMarker.Node.SetAsLastChild();
        // A marker just created has no counter-rotation yet and would lie turned on a resting
        // card.
        KeepUpright();
    }

    void RefreshInspection()
    {
        // Needs both the caller's wish and a card that can be inspected, so it is called again
        // after each change of face.
        if (inspect is not null) inspect.Node.Active = inspectEnabled && CanInspect;
        LayInspection();
    }

    void ClearDamage() => MarkerLayer?.DestroyChildren();

    void ShowDamage(int damage)
    {
        ClearDamage();
        if (MarkerLayer is null || damage < 1) return;
        // BindStack comes here before ApplyResting swaps the node's sides, so this is the size the
        // layout left.
        var card = new Vector2(Node.Width, Node.Height);
        var values = DamageMarkers.Split(damage);
        for (var i = 0; i < values.Count; i++)
        {
            // A value without a picture is skipped but still uses up its index, so the others keep
            // their places.
            if (DamageMarkers.SpriteFor(values[i]) is not { } sprite) continue;
            var (offset, angle) = DamageMarkers.Place(i);
            var width = DamageMarkers.WidthOf(values[i], card.X);
            // Offsets are shares of the card: 0.2 and 0.1 on a card of 100 by 140 mean 20 and 14.
            // The height follows the sprite, so a width of 40 with a sprite twice as wide as high
            // gives 20.
            var marker = new Node($"Marker{values[i]}", MarkerLayer).Place(Anchor.Center, card * offset, new(width, width * sprite.Height / sprite.Width));
            marker.Rotation = Rotation.Z(angle);
            marker.Add<Picture>(picture => (picture.Sprite, picture.PreserveAspect, picture.PointerTarget) = (sprite, true, false));
        }
    }

    void ShowCheer(VeskamemStack stack)
    {
        if (CheerRow is null || CheerSwatches.Count == 0) return;
        // Taken once, before ShowCell first replaces the template's sprites; afterwards they could
        // not be recovered from the swatches.
        originalSwatches ??= [.. CheerSwatches.Select(swatch => (swatch.Sprite, swatch.Type))];
        // Groups come in the order in which their first card was attached to the list, and a cheer
        // without a colour counts as colourless.
        var cheers = stack.Attached.Where(card => card.Definition.CardType == CardType.Cheer)
            .GroupBy(card => card.Definition.Color ?? CardColor.Colorless).ToList();
        var supports = stack.Attached.Count(card => card.Definition.CardType == CardType.Support);

        var cell = 0;
        // One cell is held back if there are supports. With three white cheers, one red and two
        // supports, cells 0 to 2 read 3, 1 and 2, and the rest are hidden.
        foreach (var color in cheers.Take(CheerSwatches.Count - (supports > 0 ? 1 : 0)))
        {
            var symbol = CardSymbolAssets.Energy(color.Key);
            // Arguments are evaluated from left to right, so cell has already grown and cell - 1
            // is the cell being filled. A symbol keeps its own colours under white; the fallback
            // sprite is tinted instead.
            ShowCell(cell++, symbol ?? originalSwatches[cell - 1].Sprite, PictureType.Simple, symbol is null ? CheerColor(color.Key) : Color.White, color.Count());
        }
        if (supports > 0 && cell < CheerSwatches.Count)
        {
            var (sprite, type) = originalSwatches[cell];
            ShowCell(cell++, sprite, type, SupportMark, supports);
        }
        // Active even without attached cards, because the tray also carries the HP.
        CheerRow.Active = true;
        // Hides the whole cell, orb and number together, so that ShowHealth leaves it out of the
        // row.
        for (; cell < CheerSwatches.Count; cell++) CheerSwatches[cell].Node.Parent!.Active = false;
    }

    /// <summary>Her HP as they are now, before the next render: a hit or a cure is on its way to her, or a blow is weighed.</summary>
    /// <param name="hit">What an attack that is being chosen would take off her.</param>
    public void ShowHealth(int? hit = null)
    {
        // Face-down cards have no Stack, and while the match state cannot be read the old text
        // simply stays.
        if (CheerRow is not { Active: true } tray || HealthText is null || Stack is not { } member || !EffectWorker.StateIsReadable) return;
        var text = string.Create(CultureInfo.InvariantCulture, $"<size=17>HP </size>{member.ShownHp}");
        if (hit is { } damage)
        {
            // Never below zero: with 60 HP left, a hit of 20 shows 40 in the first colour, and a
            // hit of 80 shows 0 in the second.
            var left = Math.Max(0, member.RemainingHp - damage);
            text += string.Create(CultureInfo.InvariantCulture, $"<color={(left > 0 ? "#FFC46B" : "#FF7A66")}> <size=17>▶</size> {left}</color>");
        }
        (HealthText.Font, HealthText.Text) = (Loc.CurrentFont(), text);
        // Font and text have to be set before measuring. Rounding up and adding one gives the text
        // a little spare room, so 41.3 becomes 43.
        var width = MathF.Ceiling(HealthText.PreferredWidth) + 1;
        HealthText.Node.Width = width;
        var cells = CheerSwatches.Select(swatch => swatch.Node.Parent!).Where(cell => cell.Active).ToList();
        // Active cells close up without gaps for hidden ones. With a text width of 43 the first
        // starts at Ends + 49 and the next one Cell further on.
        for (var i = 0; i < cells.Count; i++) cells[i].Position = new(CheerTray.Ends + width + 6 + i * CheerTray.Cell, 0);
        tray.Width = width + cells.Count * CheerTray.Cell + 2 * CheerTray.Ends;
        // The tray's width has changed, so its place and that of the inspection button have to be
        // worked out again.
        LayCheers();
    }

    /// <summary>
    /// Sets everything a cell shows, since an earlier binding may have hidden it or given it
    /// another sprite. Proportions are preserved for simple pictures, while sliced ones may
    /// stretch.
    /// </summary>
    void ShowCell(int index, Sprite? sprite, PictureType type, Color tint, int count)
    {
        var swatch = CheerSwatches[index];
        swatch.Node.Parent!.Active = true;
        (swatch.Sprite, swatch.Type, swatch.PreserveAspect, swatch.Color) = (sprite, type, type == PictureType.Simple, tint);
        CheerCounts[index].Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
