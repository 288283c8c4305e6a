namespace VeskaTCG.Tutorial;

// Nothing is shuffled: the first card of an order is drawn first.
public sealed partial class TutorialScript
{
    const int DeckSize = 50;

    /// <summary>Deals out the rest of the player's deck, where no step looks.</summary>
    const string Filler = "qBP01-021";

    /// <summary>Card numbers with the names of their roles, the first drawn first.</summary>
    public static IReadOnlyList<(string CardNumber, string? Role)> PlayerOrder { get; } = FillUp(
    [
        ("qSD01-004", "A"), ("qSD01-004", "C"), ("qBP01-021", "D"), ("qSD01-015", "B"), ("qBP01-116", "U"),
        ("qBP01-023", "S2"), ("qBP01-104", "F"), ("qSD01-018", "P"), ("qBP01-021", null), ("qSD01-012", "G"),
        ("qSD01-016", "R"), ("qSD01-005", null), ("qSD01-010", null), ("qSD01-019", null), ("qSD01-020", null),
        ("qBP01-022", "S1"), ("qSD01-006", "Z"), ("qBP01-021", null), ("qSD01-009", "DL"),
    ]);

    public static IReadOnlyList<(string CardNumber, string? Role)> RivalOrder { get; } =
    [
        ("qSD02-004", "X"), ("qBP02-086", "SP"),
        .. new[]
        {
            "005", "006", "007", "005", "009", "006", "005", "006",
            "007", "007", "008", "008", "009", "009", "002", "002",
            "002", "003", "003", "003", "004", "004", "010", "010",
            "011", "011", "012", "012", "013", "013", "014", "014",
            "002", "002", "005", "006", "007", "008", "009", "012",
            "013", "014", "010", "011", "003", "004", "002", "003",
        }.Select(static number => ($"qSD02-{number}", (string?)null)),
    ];

    static (string, string?)[] FillUp((string, string?)[] cards) => [.. cards, .. Enumerable.Repeat((Filler, (string?)null), DeckSize - cards.Length)];
}
