/*
 * Builds a row for each sort key, with an ascending button and, where the key has one, a
 * descending button, and remembers the chosen pair. A click stores and paints the choice through
 * Take, then calls Chosen. ResetSort also uses Take but leaves Chosen alone, so its caller must
 * sort the list again itself. Rows has to be supplied before OnCreated, the one place that builds
 * them.
 */
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Decks;

/// <summary>Lets the player choose by what a list of cards is sorted.</summary>
public sealed class SortMenuView : Component
{
    const float RowH = 64;
    const float Gap = 14;
    const float LabelShare = 0.4f;

    static readonly (CardSortKey Key, string Label, bool HasDescending)[] Keys =
    [
        (CardSortKey.Default, "builder.sort_default", false),
        (CardSortKey.ReleaseDate, "builder.sort_release_date", true),
        (CardSortKey.Color, "builder.sort_color", true),
        (CardSortKey.Set, "builder.sort_set", true),
        (CardSortKey.Name, "builder.sort_name", true),
        (CardSortKey.Rarity, "builder.sort_rarity", true),
    ];

    readonly List<(Button Button, CardSortKey Key, bool Descending)> buttons = [];

    /// <summary>The room for the rows, supplied by the screen.</summary>
    public Node? Rows { get; set; }

    public Action<CardSortKey, bool>? Chosen { get; set; }

    public CardSortKey Key { get; private set; }
    public bool Descending { get; private set; }

    /// <summary>Back to the order of the card numbers, without a word to anybody.</summary>
    public void ResetSort() => Take(CardSortKey.Default, descending: false);

    protected override void OnCreated()
    {
        if (Rows is null || buttons.Count > 0) return;
        var label = LabelShare * Rows.Width;
        // With Rows 1000 wide the label takes 400 and each button (1000 - 400 - 28) / 2 = 286.
        // They start at 414 and 714, so the second ends exactly at 1000.
        var width = (Rows.Width - label - 2 * Gap) / 2;
        for (var i = 0; i < Keys.Length; i++)
        {
            var (key, text, hasDescending) = Keys[i];
            var y = -i * (RowH + Gap);
            var name = new Node($"Label_{key}", Rows).Place(Anchor.TopLeft, new(0, y), new(label - Gap, RowH));
            name.Add<Label>(words => (words.FontSize, words.Alignment, words.Color, words.PointerTarget) = (24, TextAlignment.MiddleRight, ChoiceLook.OffText, false));
            name.Add<LocText>().SetKey(text);
            AddButton(key, descending: false, label + Gap, y, width);
            if (hasDescending) AddButton(key, descending: true, label + 2 * Gap + width, y, width);
        }
        // Comes after the loop, because Take can only paint buttons that are already in the list.
        ResetSort();
    }

    void AddButton(CardSortKey key, bool descending, float x, float y, float width)
    {
        var node = new Node($"Sort_{key}_{(descending ? "Desc" : "Asc")}", Rows).Place(Anchor.TopLeft, new(x, y), new(width, RowH));
        var button = node.AddChoice("", 22, Loc.CurrentFont(), () =>
        {
            // Stored first, so a listener that reads Key and Descending finds the new choice.
            Take(key, descending);
            Chosen?.Invoke(key, descending);
        });
        node.Child("Text")!.Add<LocText>().SetKey(descending ? "builder.sort_desc" : "builder.sort_asc");
        buttons.Add((button, key, descending));
    }

    void Take(CardSortKey key, bool descending)
    {
        (Key, Descending) = (key, descending);
        // Key and direction must both match, so one button at most looks chosen.
        foreach (var choice in buttons) ChoiceLook.Paint(choice.Button, choice.Key == key && choice.Descending == descending);
    }
}
