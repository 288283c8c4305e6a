using VeskaTcg.Tools.CardPress;

namespace VeskaTcg.Bench;

/// <summary>Every card's picture, drawn from nothing.</summary>
[Figure("content.press", "s")]
sealed class PressAllCards : Benchmark
{
    readonly string folder = Directory.CreateTempSubdirectory("press").FullName;
    readonly List<Sheet> cards = [.. PrintList.For(ContentFolder.Find()!).Where(sheet => sheet.Path.StartsWith("images/"))];

    public override int WarmUp => 0;
    public override int Samples => 1;

    public override double Measure() => new Press(folder, (_, _) => { }).Print(cards).Time.TotalSeconds;

    public override void Dispose() => Directory.Delete(folder, recursive: true);
}
