/*
 * Builds a test deck for each oshi, favouring cards whose effects are not settled yet. Pending
 * makes the presets once and leaves out the retired ones; a preset calls Build for its deck and
 * Progress for its note. Build takes its cards from Candidates, sorted by TierOf, and keeps the
 * finished deck. Decks and tiers rest on the testers' verdicts, so Invalidate has to run when
 * those change.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTCG.Qa;

/// <summary>A deck for every oshi, full of cards whose effects nobody has seen work yet.</summary>
public static class QaOshiDecks
{
    /// <summary>
    /// A target for the first step of Fill, not a ceiling: more go in when other cards don't fill
    /// the deck.
    /// </summary>
    const int WantedDebuts = 16;
    const int MostCopies = DeckValidation.MaxCopiesPerCardNumber;

    /// <summary>
    /// Keyed by the oshi's card number, as tiers is by each card's number.
    /// </summary>
    static readonly Dictionary<string, SavedDeck> cache = [];
    static readonly Dictionary<string, int> tiers = [];
    /// <summary>
    /// Survives Invalidate, because the list depends on the catalog only; retirement is checked on
    /// each enumeration.
    /// </summary>
    static List<StarterDecks.Preset>? presets;

    /// <summary>The decks that still have something to test.</summary>
    public static IEnumerable<StarterDecks.Preset> Pending() => (presets ??= MakePresets()).Where(static preset => !QaFeedback.IsRetired(preset.Id));

    /// <summary>Verdicts have changed: what is worth testing has, too.</summary>
    public static void Invalidate()
    {
        cache.Clear();
        tiers.Clear();
        foreach (var preset in presets ?? []) StarterDecks.Forget(preset.Id);
    }

    /// <summary>
    /// Returns the same deck object until Invalidate, so a caller that alters it alters it for the
    /// next one too.
    /// </summary>
    public static SavedDeck Build(CardDefinition oshi)
    {
        if (cache.TryGetValue(oshi.CardNumber!, out var known)) return known;
        var deck = new SavedDeck { Id = IdOf(oshi), Name = "QA " + oshi.Name, OshiCardNumber = oshi.CardNumber };
        var (debuts, rest) = Candidates(oshi);
        // The first pass allows a single copy of cards known to work. Only if the deck is still
        // short does the second pass lift that limit, and it can stay short when candidates run
        // out.
        Fill(LimitOf);
        if (deck.Cards.Count < SavedDeck.MainDeckSize) Fill(static _ => MostCopies);
        AddCheers(deck, oshi.Color ?? CardColor.Colorless);
        return cache[oshi.CardNumber!] = deck;

        // Debuts up to the target, then the others, then more Debuts for whatever room is left.
        void Fill(Func<CardDefinition, int> limit)
        {
            var inDeck = deck.Cards.Count(number => CardCatalog.ByNumber(number)?.BloomLevel == BloomLevel.Debut);
            // With 10 Debuts in the deck this asks for 6 more; with 20 it asks for -4, and Add
            // does nothing.
            Add(debuts, limit, WantedDebuts - inDeck);
            Add(rest, limit, SavedDeck.MainDeckSize);
            Add(debuts, limit, SavedDeck.MainDeckSize);
        }

        // Here most counts the copies added over the whole list, not per card. Copies already in
        // the deck count towards the limit, so a second pass only tops up.
        void Add(List<CardDefinition> cards, Func<CardDefinition, int> limit, int most)
        {
            foreach (var card in cards)
                for (var copies = deck.CopiesOf(card.CardNumber); copies < limit(card) && most > 0 && deck.Cards.Count < SavedDeck.MainDeckSize; copies++, most--)
                    deck.Cards.Add(card.CardNumber!);
        }
    }

    /// <summary>How far a deck has been tested. One that is through is not offered again.</summary>
    public static string Progress(StarterDecks.Preset preset)
    {
        if (StarterDecks.Build(preset) is not { } deck) return "";
        // Made distinct twice: cards come in several copies, and different cards may share a key.
        var keys = deck.Cards.Append(deck.OshiCardNumber).Distinct().SelectMany(static number => QaCardMarks.KeysOf(CardCatalog.ByNumber(number))).Distinct().ToList();
        if (keys.Count == 0) return "";
        var settled = QaFeedback.SettledCount(keys);
        if (settled == keys.Count)
        {
            // Asking for the note is what retires a finished deck; Pending leaves it out from then
            // on.
            QaFeedback.Retire(preset.Id);
            return "<color=#7ED47E>completo</color>";
        }
        var pending = keys.Count(static key => QaFeedback.StatusOf(key) == QaVerdict.Pending);
        return $"<color=#EDC96B>{settled}/{keys.Count} efectos</color>{(pending > 0 ? $"  <color=#CFCF8A>{pending} pendientes</color>" : "")}";
    }

    static string IdOf(CardDefinition oshi) => "qa-" + oshi.CardNumber;

    static List<StarterDecks.Preset> MakePresets()
    {
        var made = CardCatalog.OfType(CardType.OshiVeskamem).DistinctBy(static oshi => oshi.CardNumber).Select(static oshi =>
        {
            // Declared first so that LiveNote can refer to the preset it belongs to; the lambda
            // runs only after the assignment.
            StarterDecks.Preset? preset = null;
            return preset = new()
            {
                Id = IdOf(oshi),
                Name = $"QA  {oshi.Name}  ({oshi.CardNumber})",
                Description = "Mazo de pruebas de esta Oshi.",
                Fixed = () => Build(oshi),
                LiveNote = () => Progress(preset!),
            };
        });
        // Ordinal, so the order doesn't depend on the system's language.
        return [.. made.OrderBy(static preset => preset.Id, StringComparer.Ordinal)];
    }

    /// <summary>Cards that go with an oshi: first those of her set and group, then of her group, then all of her colour. Untested ones lead.</summary>
    static (List<CardDefinition> Debuts, List<CardDefinition> Others) Candidates(CardDefinition oshi)
    {
        var color = oshi.Color ?? CardColor.Colorless;
        // The first tag that names neither a region nor a generation. Null when there is none, and
        // then the tag isn't checked.
        var group = oshi.Tags.FirstOrDefault(static tag => tag is not ("#JP" or "#EN" or "#ID") && !tag.StartsWith("#Gen", StringComparison.Ordinal));
        var set = oshi.CardNumber!.Split('-')[0];
        // Runs from narrow to wide. DistinctBy keeps the first find and OrderBy is stable, so
        // within a tier the closest cards still lead.
        var found = Fitting(set, group).Concat(Fitting(null, group)).Concat(Fitting(null, null))
            .DistinctBy(static card => card.CardNumber).OrderBy(TierOf).ToLookup(static card => card.BloomLevel == BloomLevel.Debut);
        return ([.. found[true]], [.. found[false]]);

        // Support cards need only match the set; colour and tag are asked of members alone.
        IEnumerable<CardDefinition> Fitting(string? prefix, string? tag) => CardCatalog.All.Where(card =>
            card.CardType is CardType.Veskamem or CardType.Support
            && (prefix is null || card.CardNumber!.StartsWith(prefix, StringComparison.Ordinal))
            && (card.CardType == CardType.Support || (card.Color ?? CardColor.Colorless) == color && (tag is null || card.Tags.Contains(tag))));
    }

    /// <summary>
    /// Takes turns among the cheers of the colour: two numbers give A, B, A, B. Without a match the
    /// catalog's first cheer serves, and an empty catalog adds none.
    /// </summary>
    static void AddCheers(SavedDeck deck, CardColor color)
    {
        var cheers = CardCatalog.OfType(CardType.Cheer);
        var fitting = cheers.Where(cheer => cheer.Color == color).DefaultIfEmpty(cheers.FirstOrDefault()).OfType<CardDefinition>();
        var own = fitting.Select(static cheer => cheer.CardNumber!).Distinct().ToList();
        for (var i = 0; own.Count > 0 && i < SavedDeck.CheerDeckSize; i++) deck.CheerCards.Add(own[i % own.Count]);
    }

    /// <summary>0 for a card with something to test, 1 for one without effects, 2 for one that is known to work.</summary>
    static int TierOf(CardDefinition card)
    {
        // Kept because sorting and LimitOf both ask, and each answer goes through all the card's
        // effects.
        if (tiers.TryGetValue(card.CardNumber!, out var known)) return known;
        var keys = QaCardMarks.KeysOf(card);
        return tiers[card.CardNumber!] = keys.Count == 0 ? 1 : keys.All(QaFeedback.Settled) ? 2 : 0;
    }

    static int LimitOf(CardDefinition card) => TierOf(card) == 2 ? 1 : MostCopies;
}
