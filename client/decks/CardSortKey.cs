namespace VeskaTCG.Decks;

public enum CardSortKey { Default, ReleaseDate, Color, Set, Name, Rarity }
