using VeskaTcg.Engine.Core;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.Decks;

/// <summary>Decks ready to play with, made when somebody asks for them.</summary>
public static class StarterDecks
{
    static readonly Dictionary<string, SavedDeck> made = [];

    public static IReadOnlyList<Preset> Testing { get; } =
    [
        new() { Id = "test-a", NameKey = "deck.test_a", DescriptionKey = "deck.test_a_desc", Fixed = TestDecks.BuildA },
        new() { Id = "test-b", NameKey = "deck.test_b", DescriptionKey = "deck.test_b_desc", Fixed = TestDecks.BuildB },
    ];

    public static IReadOnlyList<Preset> Opponents { get; } = DeckRecipes.AsPresets();

    public static IReadOnlyList<Preset> PlayerPresets { get; } =
    [
        .. Testing,
        new() { Id = "me_fastrova", NameKey = "deck.me_fastrova", DescriptionKey = "deck.me_fastrova_desc", SetPrefix = "qSD01", Seed = 2001 },
        new() { Id = "me_bp01", NameKey = "deck.me_bp01", DescriptionKey = "deck.me_bp01_desc", SetPrefix = "qBP01", Seed = 2002 },
    ];

    /// <summary>More decks to choose from, such as the testers' own.</summary>
    public static Func<IEnumerable<Preset>?>? ExtraPresets { get; set; }

    public static List<Preset> AllPlayerPresets() => [.. PlayerPresets, .. ExtraPresets?.Invoke() ?? []];

    public static List<Preset> AllOpponents() => [.. Opponents];

    public static Preset? OpponentById(string? id) => Opponents.FirstOrDefault(preset => preset.Id == id);

    /// <summary>The preset's deck, the same one each time until it is forgotten.</summary>
    public static SavedDeck? Build(Preset? preset)
    {
        if (preset is null) return null;
        if (made.TryGetValue(preset.Id, out var known)) return known;
        var deck = preset.Fixed is { } build ? build() : Generate(preset);
        if (deck is not null) made[preset.Id] = deck;
        return deck;
    }

    public static void Forget(string? id)
    {
        if (!string.IsNullOrEmpty(id)) made.Remove(id);
    }

    static SavedDeck? Generate(Preset preset) =>
        DeckFactory.Build(preset.SetPrefix, new SubtractiveRandom(preset.Seed)) is { } deck
            ? new() { Id = preset.Id, Name = preset.DisplayName, OshiCardNumber = deck.OshiCardNumber, Cards = [.. deck.Cards], CheerCards = [.. deck.CheerCards] }
            : null;

    /// <summary>A deck on offer: one that is written down, or one that a set and a number always make the same.</summary>
    public sealed class Preset
    {
        public string Id { get; init; } = "";
        public string Name { get; init; } = "";
        public string Description { get; init; } = "";
        public string? NameKey { get; init; }
        public string? DescriptionKey { get; init; }
        public string? SetPrefix { get; init; }
        public int Seed { get; init; }
        public Func<SavedDeck?>? Fixed { get; init; }

        /// <summary>A further line that depends on the language.</summary>
        public Func<string>? LiveNote { get; init; }

        public string DisplayName => string.IsNullOrEmpty(NameKey) ? Name : Loc.T(NameKey);
        public string DisplayDescription => string.IsNullOrEmpty(DescriptionKey) ? Description : Loc.T(DescriptionKey);
    }
}
