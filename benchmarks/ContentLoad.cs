using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTcg.Bench;

/// <summary>The whole card catalogue with its arts, its texts in all languages and those of the interface, read for the first time in the program's life.</summary>
[Figure("content.load", "ms")]
sealed class ContentLoad : Benchmark
{
    public override int WarmUp => 0;
    public override int Samples => 1;

    public override double Measure() => Milliseconds(() =>
    {
        CardCatalog.EnsureLoaded();
        ArtsData.For(CardCatalog.All[0]);
        CardTextJa.Has(CardCatalog.All[0]);
        CardText.AllShown(CardCatalog.All[0]);
        Loc.T("board.main");
    });
}
