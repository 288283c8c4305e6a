using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Opens a card when its name in the game log is tapped.</summary>
public sealed class GameLogCardLinks : Component
{
    /// <summary>The names in the text shown now.</summary>
    public List<GameLogCardMarkup.Link> Links { get; } = [];

    /// <summary>Where the names stand, letter by letter, in the text's own space.</summary>
    internal IEnumerable<(Rect Area, int Id)> Hits()
    {
        if (!IsActive || Links.Count == 0 || Get<Label>() is not { } label) yield break;
        var cards = new Dictionary<int, int>();
        foreach (var link in Links) cards[GameLogCardMarkup.Key(link.Color)] = link.Id;
        foreach (var glyph in label.Glyphs)
            if (glyph.Box is { Width: > 0, Height: > 0 } box && cards.TryGetValue(GameLogCardMarkup.Key(glyph.Color), out var id))
                yield return (new(box.X - 1, box.Y - 2, box.Width + 2, box.Height + 4), id);
    }

    protected override void OnClick(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary || !Node.TryLocalPoint(pointer.PressPosition, out var point)) return;
        foreach (var (area, id) in Hits())
        {
            if (!area.Contains(point)) continue;
            if (CardCatalog.All.FirstOrDefault(card => card.Id == id) is { } card)
                BattleCardInspector.ShowLoggedDefinition(Node.GetInParents<Canvas>(), card);
            return;
        }
    }
}
