using System.Globalization;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Desktop;

/// <summary>Everything that has to be done at the start, in its order.</summary>
public static class StartHooks
{
    public static readonly StartHook[] All =
    [
        new(StartPhase.First, StreamingFiles.Capture),
        new(StartPhase.First, ArtCache.Reset),
        new(StartPhase.First, MatchSleeves.Clear),
        new(StartPhase.First, MenuScenes.AddAll),
        new(StartPhase.First, () => Scenes.Add(BoardScene.Name, () => BoardScene.Build())),
        new(StartPhase.BeforeScene, GameOptions.ApplyAll),
        new(StartPhase.BeforeScene, LocaleLock.Apply),
        new(StartPhase.BeforeScene, SpeakTheSystemsLanguage),
        new(StartPhase.BeforeScene, EffectsGuard.Check),
        new(StartPhase.BeforeScene, RelayProbe.Run),
        new(StartPhase.BeforeScene, InstallCleanup.CleanOnce),
        new(StartPhase.BeforeScene, QaBootstrap.Install),
        new(StartPhase.BeforeScene, AccountOverlay.OfferSignIn),
        new(StartPhase.AfterScene, Music.Boot),
        new(StartPhase.AfterScene, MenuBackInput.Boot),
        new(StartPhase.AfterScene, Leaving.Boot),
        new(StartPhase.AfterScene, LetterboxFill.Boot),
        new(StartPhase.AfterScene, AccountOverlay.Boot),
        new(StartPhase.AfterScene, NoticeOverlay.Boot),
        new(StartPhase.AfterScene, PlayerPresence.Boot),
        new(StartPhase.AfterScene, RoomInviteInbox.Boot),
        new(StartPhase.AfterScene, RpsBuildProbe.Run),
        new(StartPhase.AfterScene, MobileUi.Boot),
        new(StartPhase.AfterScene, WebDemo.Boot),
        new(StartPhase.AfterScene, WebFont.Boot),
        new(StartPhase.AfterScene, WebBrowserBridge.Boot),
        new(StartPhase.AfterScene, Branding.FixShortcutsOnce),
        new(StartPhase.AfterScene, SelectedTalentTheme.StartSkin),
        new(StartPhase.AfterScene, ThemePacks.SweepOnStart),
    ];

    /// <summary>The scene that the player sees first.</summary>
    public const string FirstScene = MenuSceneNames.Main;

    /// <summary>Until the player chooses a language.</summary>
    internal static void SpeakTheSystemsLanguage()
    {
        if (Loc.HasChoice) return;
        var system = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;
        Loc.Use(system switch { "es" => Lang.Es, "ja" => Lang.Ja, _ => Lang.En }, remember: false);
    }
}
