using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;

namespace VeskaTCG.View;

/// <summary>A member's numbers beside her while the pointer rests on her.</summary>
public sealed class StackStatsView : Component
{
    const float PanelWidth = 250;
    const float Gap = 10;
    const float SymbolSize = 21;
    const float SymbolStep = 24;
    const int SymbolsPerRow = 9;

    // Her bonuses are computed from the whole table each time.
    const double ReadSeconds = 0.15;

    static StackStatsView? instance;

    readonly List<Picture> cheerSymbols = [];
    Canvas canvas = null!;
    Node panel = null!;
    Label body = null!;
    CardView? current;
    double nextRead;
    (CardDefinition?, bool Resting, int Damage, int Cards, int Attached, Buffs) shown;

    public static void Show(CardView? card)
    {
        if (card is { Stack: not null, IsFaceUp: true }) Resolve().Settle(card);
        else Hide();
    }

    public static void Hide()
    {
        if (!instance.IsAlive()) return;
        instance.panel.Active = false;
        // The panel outlives the board, whose cards nobody else may hold.
        instance.current = null;
    }

    /// <summary>Moves out of the way of a menu that has just opened.</summary>
    public static void Reposition()
    {
        if (instance.IsAlive() && instance.current is { Stack: not null } card && card.IsAlive()) instance.Settle(card);
    }

    public static string Describe(VeskamemStack? stack) => Describe(stack, pips: true);

    static string Describe(VeskamemStack? stack, bool pips)
    {
        if (stack is null) return "";
        var buffs = StageBuffs.Of(stack);
        var cheers = Cheers(stack).ToList();
        var colors = pips && cheers.Count > 0 ? "  " + string.Concat(cheers.Select(CardPreviewView.Pip)) : "";
        return string.Join('\n',
            Loc.T("stats.hp", stack.ShownHp, stack.EffectiveHp),
            Loc.T("stats.arts", buffs.ArtsText),
            Loc.T("stats.hp_buff", Buffs.Signed(buffs.Hp == 0 ? stack.HpBonus : buffs.Hp)),
            Loc.T("stats.cheers", cheers.Count) + colors);
    }

    static IEnumerable<CardColor> Cheers(VeskamemStack stack) =>
        stack.Attached.Where(card => card.Definition.CardType == CardType.Cheer).Select(card => card.Definition.Color ?? CardColor.Colorless);

    /// <summary>The member may bloom, take damage, lose a cheer or be ready again while the pointer rests on her.</summary>
    protected override void OnLateUpdate()
    {
        if (current is null || !EffectWorker.StateIsReadable) return;
        if (!current.IsAlive() || current.Stack is not { } stack)
        {
            // A card that is gone can't tell that the pointer has left it.
            Hide();
            CardPreviewView.Clear();
        }
        else if (Clock.UnscaledTime >= nextRead && shown != Read(stack))
        {
            Settle(current);
            CardPreviewView.Preview(stack.TopDefinition, stack);
        }
        else if (panel.Active == IsInTheWay(current) || panel.Active && TutorialRun.Framed.Any(panel.ScreenRect().Overlaps)) Settle(current);
    }

    (CardDefinition?, bool, int, int, int, Buffs) Read(VeskamemStack stack)
    {
        nextRead = Clock.UnscaledTime + ReadSeconds;
        return (stack.TopDefinition, stack.Resting, stack.DamageTaken, stack.Cards.Count, stack.Attached.Count, StageBuffs.Of(stack));
    }

    static StackStatsView Resolve()
    {
        if (instance.IsAlive()) return instance;
        var root = new Node("StackStats");
        Scenes.Keep(root);
        instance = root.Add<StackStatsView>();
        instance.Build();
        return instance;
    }

    void Build()
    {
        canvas = Node.Add<Canvas>(layer => (layer.SortingOrder, layer.Fit) = (400, CanvasFit.Whole));
        panel = new("Panel", Node) { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.BottomLeft, Pivot = Anchor.TopLeft, Active = false };
        panel.Add<Picture>(back =>
            (back.Sprite, back.Type, back.Color, back.PointerTarget) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, new(0.03f, 0.04f, 0.1f, 0.92f), false));
        panel.Add<Outline>(line => (line.Color, line.Offset) = (new(0.93f, 0.8f, 0.45f, 0.85f), new(2, -2)));
        body = new Node("Text", panel).Stretch(12, 8, 12, 8).Add<Label>(text =>
        {
            (text.FontSize, text.LineSpacing, text.Color) = (20, 1.1f, new(0.96f, 0.93f, 0.86f));
            (text.HorizontalOverflow, text.VerticalOverflow, text.PointerTarget) = (HorizontalOverflow.Overflow, VerticalOverflow.Overflow, false);
        });
    }

    void Settle(CardView card)
    {
        current = card;
        shown = Read(card.Stack!);
        body.Font = Loc.CurrentFont();
        body.Text = Describe(card.Stack, pips: false);
        var textHeight = body.PreferredHeight;
        var rows = ShowSymbols(card.Stack!, textHeight);
        panel.Size = new(PanelWidth, textHeight + SymbolStep * rows + 16);
        var scale = canvas.Scale > 0 ? canvas.Scale : 1;
        var place = Beside(card.Node.ScreenRect(), panel.Size * scale);
        panel.Position = new Vector2(place.X, place.Max.Y) / scale;
        panel.Active = !IsInTheWay(card);
    }

    /// <summary>While the player picks a member, the next one has to be seen.</summary>
    static bool IsInTheWay(CardView card) => card.Node.GetInParents<BoardPresenter>() is { IsSelecting: true };

    int ShowSymbols(VeskamemStack stack, float below)
    {
        var count = 0;
        foreach (var color in Cheers(stack))
        {
            if (count == cheerSymbols.Count)
            {
                var node = new Node("CheerSymbol", body.Node) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopLeft, Pivot = Anchor.TopLeft, Size = new(SymbolSize) };
                cheerSymbols.Add(node.Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false)));
            }
            var symbol = cheerSymbols[count];
            symbol.Node.Active = true;
            symbol.Sprite = CardSymbolAssets.Energy(color);
            symbol.Color = symbol.Sprite is null ? CardView.CheerColor(color) : Color.White;
            symbol.Node.Position = new(SymbolStep * (count % SymbolsPerRow), -below - SymbolStep * (count / SymbolsPerRow));
            count++;
        }
        for (var i = count; i < cheerSymbols.Count; i++) cheerSymbols[i].Node.Active = false;
        return (count + SymbolsPerRow - 1) / SymbolsPerRow;
    }

    /// <summary>Right of the card, else left of it, else below: wherever neither the screen's edge, an open menu nor what the tutorial points at is in the way.</summary>
    internal static Rect Beside(Rect card, Vector2 size)
    {
        var screen = App.Screen.Size;
        var bottom = MathF.Max(size.Y, MathF.Min(card.Max.Y, screen.Y)) - size.Y;
        Rect[] free = [new(new(card.Max.X + Gap, bottom), size), new(new(card.X - Gap - size.X, bottom), size)];
        var taken = TutorialRun.Framed.Where(framed => !framed.Contains(card.Center)).ToList();
        if (CardMenuView.OpenScreenRect(out var menu)) taken.Add(menu);
        foreach (var place in free)
            if (place.X >= 0 && place.Max.X <= screen.X && !taken.Exists(place.Overlaps))
                return place;
        return new(new(card.X < 0 ? 0 : MathF.Min(card.X, screen.X - size.X), MathF.Max(card.Y - Gap - size.Y, 0)), size);
    }
}
