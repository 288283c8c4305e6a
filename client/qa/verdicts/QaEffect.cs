namespace VeskaTCG.Qa;

/// <summary>One effect of a card, which a tester can judge.</summary>
/// <param name="CardNumber">The card's number.</param>
/// <param name="CardName">The card's name.</param>
/// <param name="Kind">What sort of effect it is, as printed.</param>
/// <param name="Name">Its printed name; support cards give their kind.</param>
/// <param name="Text">Its printed text.</param>
public sealed record QaEffect(string? CardNumber, string? CardName, string Kind, string? Name, string? Text)
{
    /// <summary>Names the effect in files and reports, whatever the language.</summary>
    public string Key => $"{CardNumber}|{Kind}|{Name}";
    public string Title => string.IsNullOrEmpty(Name) ? Kind : $"{Kind}  {Name}";
}
