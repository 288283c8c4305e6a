using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTcg.Bench;

/// <summary>One more letter in the search field: all cards are looked through and sorted.</summary>
[Figure("content.search", "ms")]
sealed class CardSearch : Benchmark
{
    const string Typed = "your veskamem";

    readonly CardFilter filter = new();
    int letters;

    public CardSearch() => CardFilter.ShownText = CardText.AllShown;

    public override double Measure()
    {
        letters = letters % Typed.Length + 1;
        filter.Search = Typed[..letters];
        return Milliseconds(() => CardSort.Apply(filter.Apply(CardCatalog.All), CardSortKey.ReleaseDate, descending: false));
    }
}
