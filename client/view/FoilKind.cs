namespace VeskaTCG.View;

/// <summary>How much there is to compute for a card's front.</summary>
enum FoilKind { None = 0, Film = 1, Engraved = 2 }
