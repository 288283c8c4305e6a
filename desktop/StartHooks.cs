using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Desktop;

/// <summary>Everything that has to be done at the start, in its order.</summary>
static class StartHooks
{
    public static readonly StartHook[] All =
    [
        new(StartPhase.First, StreamingFiles.Capture),
        new(StartPhase.First, ArtCache.Reset),
        new(StartPhase.First, LoadFonts),
        new(StartPhase.First, () => Scenes.Add(Gallery.Name, Gallery.Build)),
        new(StartPhase.First, () => Scenes.Add(BoardScene.Name, () => BoardScene.Build())),
        new(StartPhase.First, () => Scenes.Add(BoardTable.Name, BoardTable.Build)),
        new(StartPhase.First, () => Scenes.Add(CardTable.Name, CardTable.Build)),
        new(StartPhase.First, PanelLooks.AddScenes),
        new(StartPhase.BeforeScene, LocaleLock.Apply),
        new(StartPhase.BeforeScene, MatchSleeves.Clear),
    ];

    /// <summary>The scene that the player sees first.</summary>
    public const string FirstScene = Gallery.Name;

    static void LoadFonts() => Fonts.AddFolder(Path.Combine(App.Folders.Content, "fonts"));
}
