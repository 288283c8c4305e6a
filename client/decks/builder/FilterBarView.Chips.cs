/*
 * Lays the filter's choices out as chips in wrapping rows and keeps their look in step with
 * Filter. Build goes through the offered groups: Begins places a heading and moves the shared
 * cursor, then AddChip places each chip there and moves it on. The cursor's Y falls below zero as
 * rows are added. A click changes Filter, repaints and then raises Changed. Sets come last, so
 * BuildSetChips can replace them alone without shifting other groups.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

// The choices, in rows that wrap.
public sealed partial class FilterBarView
{
    const float FontSize = 18;
    const float ChipPadding = 28;
    const float HeadingGap = 16;
    const float AfterHeading = 230;
    const float HeadingSpace = 60;
    const float AfterFlatHeading = 160;
    const float FlatHeadingSpace = 56;

    readonly List<Chip> chips = [];
    /// <summary>
    /// Each chip in here is in chips as well, and has to leave both lists together.
    /// </summary>
    readonly List<Chip> setChips = [];
    readonly List<Node> headings = [];
    List<string> sets = [];
    Button? setLabel;
    /// <summary>
    /// Where the first set chip goes. It stays null in the flat bar, which tells Offer that there
    /// are no set chips to rebuild.
    /// </summary>
    Vector2? setArea;
    Vector2 cursor;
    float lineStart;

    float ChipHeight => sectioned ? 40 : 34;
    float Gap => sectioned ? 10 : 8;

    public static float LabelWidth(string label) => new TextStyle(Font.Default, FontSize).Measure(label).X + ChipPadding;

    void Build()
    {
        // Configure and OnCreated both come here, and a second pass would double the chips.
        // Whoever wants a rebuild must empty chips first, as EnableReleaseFilters does.
        if (Row is null || chips.Count > 0) return;
        (cursor, lineStart) = (default, 0);
        if (Begins(Groups.Types, "type"))
            Choices(Filter.Types, new[] { CardType.Veskamem, CardType.Support }.Select(type => (type, KindNames.Of(type))));
        if (Begins(Groups.Levels, "level"))
        {
            Choices(Filter.Levels, [(BloomLevel.Debut, "Debut"), (BloomLevel.First, "1st"), (BloomLevel.Second, "2nd"), (BloomLevel.Spot, "Spot")]);
            Switch("Buzz", () => Filter.BuzzOnly, on => Filter.BuzzOnly = on);
        }
        if (Begins(Groups.Colors, "color"))
            Choices(Filter.Colors, Enum.GetValues<CardColor>().Select(color => (color, ColorNames.Of(color))));
        if (Begins(Groups.Subtypes, "subtype"))
            Choices(Filter.Subtypes, Enum.GetValues<SupportSubtype>().Where(kind => kind != SupportSubtype.None).Select(kind => (kind, KindNames.Of(kind))));
        if (Begins(Groups.Limited, "other"))
        {
            Switch("LIMITED", () => Filter.LimitedOnly, on => Filter.LimitedOnly = on);
            Switch(Loc.T("card.extra"), () => Filter.ExtraOnly, on => Filter.ExtraOnly = on);
        }
        if (Begins(Groups.Format, "format"))
        {
            // Turning one format on turns the other off; turning it off leaves the other alone.
            // With JP on, a click on EN gives EN true and JP "true && !true", so false.
            Switch("EN", () => Filter.FormatENOnly, on => (Filter.FormatENOnly, Filter.FormatJPOnly) = (on, Filter.FormatJPOnly && !on));
            Switch("JP", () => Filter.FormatJPOnly, on => (Filter.FormatJPOnly, Filter.FormatENOnly) = (on, Filter.FormatENOnly && !on));
        }
        // These have no heading and carry on along the line of the formats.
        if (groups.HasFlag(Groups.Release))
        {
            Switch("NEW", () => Filter.NewOnly, on => Filter.NewOnly = on);
            Switch("NEXT", () => Filter.NextOnly, on => Filter.NextOnly = on);
        }
        if (Begins(Groups.Sets, "set")) BuildSets();
        // Two flat rows leave cursor.Y at -42, so the height is 34 + 42 = 76.
        Row.Height = ChipHeight - cursor.Y;
        Paint();
    }

    /// <summary>Starts a group with its heading, if it is offered at all.</summary>
    bool Begins(Groups group, string name)
    {
        if (!groups.HasFlag(group)) return false;
        // The first group starts at the top. For later ones the step counts from the top of the
        // last chip row: 60 less a chip of 40 leaves 20 free.
        if (chips.Count > 0) cursor.Y -= sectioned ? HeadingSpace : FlatHeadingSpace;
        cursor.X = lineStart = sectioned ? AfterHeading : AfterFlatHeading;
        var heading = new Node($"Section_filter.section_{name}", Row).Place(Anchor.TopLeft, new(0, cursor.Y), new(lineStart - HeadingGap, ChipHeight));
        heading.Add<Label>(label => (label.FontSize, label.Alignment, label.Color, label.PointerTarget) = (sectioned ? 24 : 20, TextAlignment.MiddleLeft, ChoiceLook.On, false)).Fit(14);
        heading.Add<LocText>().SetKey($"filter.section_{name}");
        headings.Add(heading);
        return true;
    }

    void Choices<T>(HashSet<T> chosen, IEnumerable<(T Value, string Caption)> choices)
    {
        // The chips ask the set itself, not a copy, so a change made elsewhere shows at the next
        // Paint.
        foreach (var (value, caption) in choices) AddChip(caption, () => chosen.Contains(value), () => CardFilter.Toggle(chosen, value));
    }

    void Switch(string caption, Func<bool> isOn, Action<bool> set) => AddChip(caption, isOn, () => set(!isOn()));

    Chip AddChip(string caption, Func<bool> isOn, Action click, float minWidth = 0, bool compact = false)
    {
        var width = MathF.Max(LabelWidth(caption), MathF.Max(minWidth, !sectioned ? 0 : compact ? 84 : 130));
        // A chip that begins a line stays there even if it is too wide, or it would leave an empty
        // line behind. In a flat row 600 wide, a chip of 90 at X 520 would end at 610, so it moves
        // to X 160, 42 lower.
        if (cursor.X > lineStart && cursor.X + width > Row!.Width) cursor = new(lineStart, cursor.Y - ChipHeight - Gap);
        var node = new Node($"Chip_{caption}", Row).Place(Anchor.TopLeft, cursor, new(width, ChipHeight));
        var button = node.AddChoice(caption, !sectioned ? FontSize : compact ? 19 : 21, null, () =>
        {
            // Filter and chips are up to date before any listener hears of the change.
            click();
            Paint();
            Changed?.Invoke();
        });
        cursor.X += width + Gap;
        var chip = new Chip(button, isOn);
        chips.Add(chip);
        return chip;
    }

    void BuildSets()
    {
        if (sets.Count == 0) sets = CardFilter.SetsIn(CardCatalog.All);
        if (sectioned)
        {
            setArea = cursor;
            BuildSetChips();
            return;
        }
        AddChip("<", static () => false, () => StepSet(-1));
        // This caption only helps to set the width; Paint writes the chosen set or "all" over it.
        // A click goes back to "all".
        setLabel = AddChip("qBP00 ", () => Filter.Set is not null, () => Filter.Set = null, MathF.Max(96, LabelWidth(Loc.T("deck.set_all")))).Button;
        AddChip(">", static () => false, () => StepSet(1));
    }

    void BuildSetChips()
    {
        // Paint walks chips, so they must leave that list before their buttons are destroyed.
        foreach (var chip in setChips) chips.Remove(chip);
        Remove(setChips);
        cursor = setArea!.Value;
        foreach (var set in sets) setChips.Add(AddChip(set, () => Filter.Sets.Contains(set), () => CardFilter.Toggle(Filter.Sets, set), compact: true));
        Row!.Height = ChipHeight - cursor.Y;
    }

    /// <summary>The sets lie in a ring, with "all" between the last and the first.</summary>
    void StepSet(int step)
    {
        // Place 0 is "all" and set i has place i + 1. With three sets, a step back from "all"
        // gives (-1 + 1 - 1 + 4) % 4 = 3, the last set. Adding the length of the ring keeps the
        // remainder from being negative.
        var next = (sets.IndexOf(Filter.Set ?? "") + 1 + step + sets.Count + 1) % (sets.Count + 1);
        Filter.Set = next == 0 ? null : sets[next - 1];
    }

    void Paint()
    {
        foreach (var chip in chips) ChoiceLook.Paint(chip.Button, chip.IsOn());
        if (setLabel?.Node.Child("Text")?.Get<Label>() is { } label) label.Text = Filter.Set ?? Loc.T("deck.set_all");
    }

    static void Remove(List<Chip> gone)
    {
        foreach (var chip in gone) chip.Button.Node.Destroy();
        gone.Clear();
    }

    /// <summary>A choice, and whether the filter has it now.</summary>
    sealed record Chip(Button Button, Func<bool> IsOn);
}
