using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

/// <summary>The player's own corner of the home screen, with the windows in which to sign in, look for friends and show oneself.</summary>
public sealed partial class AccountOverlay : Component
{
    const float BelowStrip = 38;
    const double RetrySeconds = 5;

    static AccountOverlay? instance;

    ScreenStack? stack;
    int refreshedId = -1;
    Routine? telling;
    bool chipShown;

    /// <summary>The account whose friends are shown.</summary>
    int? friendsOf = AccountStore.Current?.Id;

    /// <summary>A start hook, before the first scene: the options offer to sign in where there is a service.</summary>
    public static void OfferSignIn() => OptionsPanelView.SessionAction = GateConfig.HasService ? SessionAction : null;

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (!instance.IsAlive() && !WebDemo.Active) instance = new Node(nameof(AccountOverlay)).Add<AccountOverlay>();
    }

    /// <summary>Signs the player out, or asks for the account. False when that can't be done now.</summary>
    public static bool SessionAction()
    {
        Boot();
        if (!instance.IsAlive() || instance.busy) return false;
        instance.SetMode(register: false);
        if (AccountStore.Current is { } account) instance.LogOut(account);
        else instance.Open(forced: false);
        return true;
    }

    protected override void OnCreated()
    {
        Build();
        AccountStore.Changed += OnAccountChanged;
        Loc.Changed += Repaint;
        Scenes.Loaded += OnSceneLoaded;
        MatchHistory.Begun += KeepBotResult;
        MatchHistory.Finished += ReportMatch;
        Repaint();
        TellBotResult();
    }

    protected override void OnDestroyed()
    {
        AccountStore.Changed -= OnAccountChanged;
        Loc.Changed -= Repaint;
        Scenes.Loaded -= OnSceneLoaded;
        MatchHistory.Begun -= KeepBotResult;
        MatchHistory.Finished -= ReportMatch;
    }

    protected override void OnUpdate()
    {
        FindStack();
        var show = stack is { Current: MenuScreenId.Home, IsTransitioning: false } && !panel.Active && !profilePanel.IsOpen && !friendsPanel.IsOpen
            && Scenes.Find<MainMenuController>()?.OptionsGroup is not { Alpha: > 0.01f };
        // The service's announcements run where the chip and its buttons begin.
        if (show) chip.Position = new(0, NoticeOverlay.ShowsStrip ? -BelowStrip : 0);
        if (show != chipShown)
        {
            chipShown = chip.Active = show;
            if (!show) friendsList.Close();
            else
            {
                PaintChip();
                friendsPanel.Refresh();
                friendsList.Refresh();
            }
        }
        if (busy || AccountStore.Current is not { Token.Length: > 0 } account) return;
        // Where the account is shown; nobody is called away from anything else for it.
        if (account.Token == AccountClient.EndedToken && Scenes.Current == MenuSceneNames.Main
            && stack is { Current: MenuScreenId.Home or MenuScreenId.Profile, IsTransitioning: false })
        {
            EndSession(account);
            return;
        }
        if (!show || account.Id == refreshedId) return;
        refreshedId = account.Id;
        StartRoutine(AccountClient.Me(account.Token, reply => TakeProfile(account, reply)));
    }

    void OnAccountChanged()
    {
        if (friendsOf != AccountStore.Current?.Id)
        {
            friendsOf = AccountStore.Current?.Id;
            friendsPanel.Forget();
            friendsList.Forget();
            if (profilePanel.IsOpen) profilePanel.Open(AccountStore.Current);
            TellBotResult();
        }
        Repaint();
    }

    void FindStack()
    {
        if (stack.IsAlive()) return;
        stack = Scenes.Find<ScreenStack>();
        stack?.Entered += screen =>
        {
            if (screen != MenuScreenId.Profile && profilePanel.IsOpen) profilePanel.Hide();
        };
    }

    void OnSceneLoaded(string scene)
    {
        stack = null;
        Close();
        // The scene took the profile along if it was one of its screens.
        if (profilePanel.IsOpen) profilePanel.Close(keepBackground: false);
    }

    void OpenProfile()
    {
        if (!profilePanel.Alive) profilePanel = NewProfilePanel();
        var screen = stack?.ScreenRect(MenuScreenId.Profile);
        profilePanel.AttachTo(screen);
        profilePanel.Open(AccountStore.Current);
        if (screen is not null) stack!.Push(MenuScreenId.Profile);
    }

    ProfilePanel NewProfilePanel() => new(this, Node, OpenAccounts, friendsPanel.Open)
    {
        Closed = () =>
        {
            if (stack is { Current: MenuScreenId.Profile }) stack.Back();
        },
    };

    /// <summary>The service learns of matches that it hasn't seen itself.</summary>
    void ReportMatch(MatchHistory.Entry entry)
    {
        if (entry.Online)
        {
            KeepBotResult(entry);
            TellBotResult();
        }
        else if (AccountStore.Token.Length > 0) StartRoutine(AccountClient.SaveMatch(AccountStore.Token, ProfileStats.From(entry, online: false)!, static _ => { }));
    }

    static void KeepBotResult(MatchHistory.Entry entry)
    {
        if (QueueBots.Ticket is { } ticket && AccountStore.Current is { Token.Length: > 0 } account) BotResult.Keep(account, ticket, entry);
    }

    void TellBotResult()
    {
        telling?.Stop();
        telling = StartRoutine(Tell());

        // A service that is out of reach gets it later.
        static IEnumerator Tell()
        {
            while (AccountStore.Current is { Token.Length: > 0 } account && !(QueueBots.Active && MatchHistory.IsPlaying) && BotResult.Of(account) is { } result)
            {
                AccountClient.Reply? reply = null;
                yield return AccountClient.SaveMatch(account.Token, result.Match, answer => reply = answer, result.Ticket);
                if (reply is { ok: true } or { reason: "bad_ticket" }) BotResult.Forget(result, account);
                // The next sign-in tries again.
                else if (reply?.reason != ServiceRequest.Offline) yield break;
                else yield return Wait.RealSeconds(RetrySeconds);
            }
        }
    }
}
