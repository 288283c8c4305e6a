using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;

namespace VeskaTCG.Tutorial;

/// <summary>The tutorial as the match sees it. While none runs, everything is allowed.</summary>
public static class TutorialRun
{
    static TutorialDirector? director;

    /// <summary>What the player wants to do after the last step.</summary>
    public enum Ending
    {
        None = 0,
        Repeat = 1,
        VsAi = 2,
        Menu = 3,
    }

    public static bool Active => director.IsAlive();

    /// <summary>Whether there is something to read first, and nothing to do yet.</summary>
    public static bool IsExplaining => Active && director!.IsExplaining;

    /// <summary>Whether the guide stands at the upper edge of the screen and says what to do.</summary>
    public static bool IsAsking => Active && director!.IsAsking;

    /// <summary>What the guide points at now, on the screen.</summary>
    public static IEnumerable<Rect> Framed => Active ? director!.Framed : [];

    public static TutorialScript? Script { get; private set; }
    public static Ending Choice { get; internal set; }

    /// <summary>Whether the match stands still, so that the next hint may show. None before the first turn.</summary>
    public static Func<bool>? Idle { get; set; }

    /// <summary>What the player is picking a member for; none when nobody asks.</summary>
    public static string? VeskamemSelectionRole { get; set; }

    /// <summary>Starts the lesson from its first step.</summary>
    public static void Begin()
    {
        End();
        (Script, Choice) = (new(), Ending.None);
        var node = new Node("Tutorial");
        Scenes.Keep(node);
        director = node.Add<TutorialDirector>();
        director.Init(Script);
    }

    public static void End()
    {
        if (director.IsAlive()) director!.Node.Destroy();
        (director, Script, Idle, VeskamemSelectionRole) = (null, null, null, null);
    }

    /// <summary>Leaves the lesson for the home screen.</summary>
    public static void Quit()
    {
        End();
        MatchRequest.Clear();
        MenuReturn.Request(MenuReturn.Screen.Home, null);
        Scenes.Load(MenuReturn.SceneName);
    }

    /// <summary>The steps to show at this point of the match. Whoever gets them waits until they are over.</summary>
    public static IEnumerator? At(string checkpoint) => Active ? director!.At(checkpoint) : null;

    public static bool Allows(TutorialAct act) => !Active || director!.Allows(act);

    public static bool Allows(TutorialActKind kind, CardInstance? card, VeskamemStack? stack, string? name) =>
        Allows(TutorialAct.Of(kind, card, stack, kind == TutorialActKind.PickVeskamem ? name ?? VeskamemSelectionRole : name));

    public static void Did(TutorialAct act)
    {
        if (Active) director!.Did(act);
    }

    public static void Did(TutorialActKind kind, CardInstance? card, VeskamemStack? stack, string? name) => Did(TutorialAct.Of(kind, card, stack, name));

    /// <summary>The members that the present step wants to be picked; all of them when it wants none of these.</summary>
    public static IReadOnlyList<VeskamemStack> Filter(IReadOnlyList<VeskamemStack> candidates)
    {
        if (!Active) return candidates;
        var wanted = candidates.Where(stack => Allows(TutorialActKind.PickVeskamem, null, stack, null)).ToList();
        return wanted.Count > 0 ? wanted : candidates;
    }

    public static IReadOnlyList<CardInstance> FilterCards(IReadOnlyList<CardInstance> candidates) => Active ? director!.FilterCards(candidates) : candidates;

    public static int MinimumCards(int requested, int maximum) => Active ? director!.MinimumCards(requested, maximum) : requested;

    /// <summary>Until it is disposed, the player is choosing a member for this purpose.</summary>
    public static RestoreSelection ChoosingVeskamem(string? role)
    {
        var before = VeskamemSelectionRole;
        VeskamemSelectionRole = role;
        return new(() => VeskamemSelectionRole = before);
    }

    /// <summary>Brings back, once, what was being chosen before.</summary>
    public sealed class RestoreSelection(Action restore) : IDisposable
    {
        Action? restore = restore;

        public void Dispose()
        {
            restore?.Invoke();
            restore = null;
        }
    }
}
