using VeskaTCG.Data;

namespace VeskaTcg.Tests.Client.Data;

public class ReleaseTests
{
    [Theory]
    [InlineData("2026-12-18", "qBP10 qSD20 qSD21", "")]
    [InlineData("2026-12-17", "qBP09 qSD20 qSD21", "qBP10")]
    public void The_latest_three_releases_are_new(string day, string newest, string next)
    {
        var status = CardProductReleases.Classify(CardProductReleases.Products, DateTime.Parse(day));
        string Sets(CardReleaseStatus wanted) => string.Join(' ', status.Where(set => set.Value == wanted).Select(set => set.Key).Order(StringComparer.Ordinal));
        Assert.Equal((newest, next), (Sets(CardReleaseStatus.New), Sets(CardReleaseStatus.Next)));
    }
}
