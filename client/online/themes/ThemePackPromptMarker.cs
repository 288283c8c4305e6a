using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Marks a question about themes; what lies below keeps its look whatever the theme.</summary>
public sealed class ThemePackPromptMarker : Component;
