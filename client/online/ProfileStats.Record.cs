namespace VeskaTCG.Online;

public static partial class ProfileStats
{
    /// <summary>One finished match, as the account service is told of it.</summary>
    public sealed class Record
    {
        public string? localId { get; set; } = "";
        public string? result { get; set; } = "";
        public bool online { get; set; }
        public string? deck { get; set; } = "";
        public string? oshi { get; set; } = "";
        public string? opponent { get; set; } = "";
        public string? opponentOshi { get; set; } = "";
        public string? opponentDeck { get; set; } = "";
        public int turns { get; set; }
        public string? date { get; set; } = "";
    }
}
