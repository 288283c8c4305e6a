using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTCG.Desktop;

/// <summary>Goes a new player's first steps in the real window, and ends the game: a language, the home stage, an account at the service.</summary>
sealed class FirstStartCheck : Component
{
    const double PatienceSeconds = 60;

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        var node = new Node(nameof(FirstStartCheck));
        Scenes.Keep(node);
        node.Add<FirstStartCheck>();
    }

    protected override void OnStarted() => StartRoutine(Walk());

    static IEnumerator Walk()
    {
        try
        {
            yield return Reach("the choice of a language", () => Shows(MenuScreenId.Language));
            yield return Click("BtnEn");
            yield return Reach("the home stage", () => Shows(MenuScreenId.Home));
            yield return Reach("the first visit's guide", () => Visible("Skip") is not null);
            yield return Click("Skip");
            yield return Click("Btn_SignIn");
            yield return Click("TabCreate");
            yield return Type("Name", "Newcomer");
            yield return Type("Password", Guid.NewGuid().ToString("N"));
            yield return Click("Submit");
            yield return Reach("an account at the service", () => AccountStore.Token.Length > 0);
            // The home now asks the service for profile, friends and notices.
            yield return Wait.RealSeconds(3);
        }
        finally
        {
            App.Quit();
        }
    }

    static bool Shows(MenuScreenId screen) => Scenes.Find<ScreenStack>() is { IsTransitioning: false } stack && stack.Current == screen;

    /// <summary>The control of that name, if a click on it would reach it.</summary>
    static Node? Visible(string name) => Scenes.FindAll<Control>().Select(control => control.Node).FirstOrDefault(node =>
        node.Name == name && Pointer.HitsAt(node.ScreenRect().Center) is [var top, ..] && top.Node.GetInParents<Control>()?.Node == node);

    static IEnumerator Click(string name)
    {
        yield return Until($"the control \"{name}\"", () => Visible(name) is not null);
        Input.Click(Visible(name)!);
        yield return null;
    }

    static IEnumerator Type(string field, string text)
    {
        yield return Click(field);
        Input.Send(new TextEvent(text));
        yield return null;
    }

    static IEnumerator Reach(string what, Func<bool> reached)
    {
        yield return Until(what, reached);
        Console.WriteLine($"Reached {what}.");
    }

    static IEnumerator Until(string what, Func<bool> reached)
    {
        for (var limit = Clock.RealTime + PatienceSeconds; !reached();)
        {
            if (Clock.RealTime > limit) throw new TimeoutException($"A new player never reaches {what}.");
            yield return null;
        }
    }
}
