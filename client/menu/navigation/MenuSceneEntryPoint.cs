using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Menu;

/// <summary>Opens the first screen of a menu scene. It is the last thing built there, so that everything else has started.</summary>
public sealed class MenuSceneEntryPoint : Component
{
    const float ShortestFade = 0.05f;

    public ScreenStack? Stack { get; set; }

    /// <summary>Opened unless the player comes back from somewhere.</summary>
    public MenuScreenId InitialScreen { get; set; } = MenuScreenId.Home;

    /// <summary>A white light over the scene that fades when it opens.</summary>
    public Group? EntryFlash { get; set; }

    public bool ReturnToMainWhenAtRoot { get; set; }
    public float FadeSeconds { get; set; } = 0.32f;

    protected override void OnCreated()
    {
        if (EntryFlash is { } flash) (flash.Alpha, flash.BlocksPointer, flash.Interactable) = (1, true, false);
    }

    protected override void OnStarted()
    {
        if (Stack is not null)
        {
            Stack.SetReturnToMainWhenAtRoot(ReturnToMainWhenAtRoot);
            if (LocaleLock.Locked || Loc.HasChoice || MenuReturn.Target != MenuReturn.Screen.Home || Stack.ScreenRect(MenuScreenId.Language) is null) RouteReturnTarget(Stack);
            else Stack.Open(MenuScreenId.Language);
        }
        if (EntryFlash is not null) StartRoutine(Fade(EntryFlash));
    }

    void RouteReturnTarget(ScreenStack stack)
    {
        stack.Open(MenuReturn.Target switch
        {
            MenuReturn.Screen.Tutorial => MenuScreenId.TutorialEntry,
            MenuReturn.Screen.Multiplayer => MenuScreenId.MultiplayerHub,
            MenuReturn.Screen.AiOpponent => MenuScreenId.AiOpponent,
            _ => InitialScreen,
        });
        MenuReturn.Target = MenuReturn.Screen.Home;
    }

    IEnumerator Fade(Group flash)
    {
        var duration = MathF.Max(FadeSeconds, ShortestFade);
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Clock.UnscaledDelta;
            flash.Alpha = 1 - elapsed / duration;
            yield return null;
        }
        (flash.Alpha, flash.BlocksPointer) = (0, false);
    }
}
