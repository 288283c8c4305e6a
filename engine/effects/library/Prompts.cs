namespace VeskaTcg.Engine.Cards;

/// <summary>The questions that many cards ask in the same words; by these words they are translated.</summary>
public static class Prompts
{
    public const string OwnMember = "Elige uno de tus veskamem";
    public const string OwnBackMember = "Elige un veskamem de tu Back";
    public const string OpposingMember = "Elige un veskamem rival";
    public const string OpposingBackMember = "Elige un veskamem del Back rival";
    public const string DamagedMember = "Elige a quien curar";
    public const string CheerRecipient = "Elige a quien va el cheer";
    public const string CheerOfMember = "Elige la Cheer de ese veskamem";
    public const string DeckCard = "Elige una carta de tu mazo";
    public const string ArchiveCard = "Elige una carta de tu archive";
    public const string HandCard = "Elige una carta de tu mano";
    public const string HandCardToArchive = "Elige una carta de tu mano para archivar";
    public const string RollDie = "¿Tirar el dado?";
    public const string PayForNothing = "Ahora no serviría de nada. ¿Pagar de todos modos?";
}
