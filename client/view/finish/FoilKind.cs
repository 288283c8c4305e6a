namespace VeskaTCG.View;

/// <summary>How much there is to compute for a card's front: nothing, a plain film, or engraving, masks and patterns too.</summary>
enum FoilKind { None = 0, Film = 1, Rich = 2 }
