using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Decks;

/// <summary>Lets the player narrow a list of cards, by typing and by choosing.</summary>
public sealed partial class FilterBarView : Component
{
    Groups groups = Groups.Colors;
    bool sectioned;

    /// <summary>What can be chosen.</summary>
    [Flags]
    public enum Groups
    {
        None = 0,
        Types = 1,
        Levels = 2,
        Colors = 4,
        Subtypes = 8,
        Limited = 16,
        Sets = 32,
        Format = 64,
        Release = 128,
    }

    /// <summary>The player has changed what to look for.</summary>
    public event Action? Changed;

    public CardFilter Filter { get; } = new();

    /// <summary>The room for the choices, supplied by the screen; it grows as high as they need.</summary>
    public Node? Row { get; set; }

    /// <summary>Where the player types.</summary>
    public TextField? Search { get; set; }

    /// <summary>What is offered; the choice of format always is.</summary>
    public Groups GroupsShown { get => groups; set => groups = value | Groups.Format; }

    /// <summary>Sets the bar up with more room for everything, and every set as a choice of its own.</summary>
    public void Configure(Node content, TextField? input, Groups enabledGroups, IEnumerable<CardDefinition>? pool)
    {
        Search?.Changed -= Look;
        (Row, Search, groups, sectioned) = (content, input, enabledGroups | Groups.Format, true);
        Search?.Changed += Look;
        Offer(pool);
        Build();
    }

    /// <summary>Offers new cards, and those still to come, as choices.</summary>
    public void EnableReleaseFilters()
    {
        if (groups.HasFlag(Groups.Release)) return;
        groups |= Groups.Release | Groups.Format;
        Remove(chips);
        foreach (var heading in headings) heading.Destroy();
        headings.Clear();
        setChips.Clear();
        (setArea, setLabel) = (null, null);
        Build();
    }

    /// <summary>Says which cards there are to choose from. Chosen sets that none of them belongs to are dropped.</summary>
    public void Offer(IEnumerable<CardDefinition>? pool)
    {
        var offered = CardFilter.SetsIn(pool ?? []);
        var changed = !offered.SequenceEqual(sets);
        sets = offered;
        Filter.Sets.RemoveWhere(set => !offered.Contains(set));
        if (changed && setArea is not null) BuildSetChips();
        Paint();
    }

    public void ResetFilter()
    {
        Filter.Clear();
        Search?.SetQuietly("");
        Paint();
        Changed?.Invoke();
    }

    protected override void OnCreated()
    {
        groups |= Groups.Format;
        Search?.Changed += Look;
        Build();
        Loc.Changed += Paint;
    }

    protected override void OnDestroyed() => Loc.Changed -= Paint;

    void Look(string text)
    {
        Filter.Search = text;
        Changed?.Invoke();
    }
}
