using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTCG.Menu;

/// <summary>Shows each player around once: every screen's guide begins on the first visit and goes on where it was left.</summary>
public sealed partial class FirstVisitGuides : Component
{
    static FirstVisitGuides? current;

    readonly HashSet<string> performed = [];

    ScreenStack stack = null!;
    DeckBuilderFlow? builder;
    MainMenu3DStageController? stage;
    FirstVisitGuideView view = null!;
    int account;

    string? active;
    IReadOnlyList<FirstVisitGuideCatalog.Step> steps = [];
    int index;

    /// <summary>A single step that only shows the way to another guide.</summary>
    bool navigationHint;

    /// <summary>Chosen by the player; begins when its screen is there.</summary>
    string? requested;

    /// <summary>A new deck has been begun and not yet saved.</summary>
    bool newDraft;

    MenuScreenId? lastScreen;

    /// <summary>Whether this run shows guides at all; recordings of the game go without.</summary>
    public static bool AreOn => Environment.GetEnvironmentVariable("QRX_PROMO_EN_SEKKORIN") != "1";

    /// <summary>Whether the present scene has guides.</summary>
    public static bool Available => current.IsAlive();

    static int AccountId => AccountStore.Current?.Id ?? 0;

    static bool Demo => WebDemo.Active;

    public static void Install(ScreenStack? screens, Group? optionsGroup)
    {
        if (screens is null || Available || !AreOn) return;
        current = new Node(nameof(FirstVisitGuides), screens.Node).Add<FirstVisitGuides>(guides =>
        {
            (guides.stack, guides.options, guides.account) = (screens, optionsGroup, AccountId);
            guides.builder = Scenes.Find<DeckBuilderFlow>(includeInactive: true);
            guides.stage = Scenes.Find<MainMenu3DStageController>();
        });
    }

    /// <summary>Says that the player has done something that a guide may be waiting for.</summary>
    public static void Notify(string action)
    {
        if (current.IsAlive()) current.Take(action);
    }

    /// <summary>Says that the profile is open.</summary>
    /// <param name="modalOpen">Whether one of its own dialogs is open.</param>
    public static void ProfileOpened(Node root, Func<bool> modalOpen)
    {
        if (!current.IsAlive()) return;
        (current.profile, current.profileIsBusy) = (root, modalOpen);
        Notify("open_profile");
        current.lastScreen = null;
    }

    /// <summary>Says that a dialog has just opened, so that the guide makes room at once.</summary>
    public static void ModalOpened()
    {
        if (!current.IsAlive()) return;
        current.nextScan = 0;
        current.HideAll();
    }

    public void Previous()
    {
        if (!CanGoBack) return;
        index--;
        if (steps[index].Action is { } action) performed.Remove(action);
        Save(Status.Started);
    }

    public void Next()
    {
        if (active is not null && index < steps.Count && steps[index].Action is null) Advance();
    }

    public void Skip()
    {
        Save(Status.Skipped);
        if (navigationHint) requested = null;
        Drop();
    }

    bool CanGoBack => active is not null && index > 0 && steps[index - 1].Screen == stack.Current;

    protected override void OnCreated()
    {
        view = new(Previous, Next, Skip);
        BuildHelp();
        DeckBuilderFlow.Done += Notify;
    }

    protected override void OnDestroyed()
    {
        DeckBuilderFlow.Done -= Notify;
        view.Root.Destroy();
        if (current == this) current = null;
    }

    protected override void OnUpdate()
    {
        FollowAccount();
        if (stack.IsTransitioning || stage is { IsFlying: true } || stack.Current is MenuScreenId.Language or MenuScreenId.Loading)
        {
            HideAll();
            return;
        }
        if (lastScreen != stack.Current) Enter(stack.Current);
        var inOptions = options is { Alpha: > 0.1f };
        if (!inOptions) CloseHelp();
        Scan();
        if (IsModalOpen()) HideAll();
        else if (inOptions || active is null || IsHelpOpen) view.Hide();
        else ShowStep();
    }

    void FollowAccount()
    {
        if (account == AccountId) return;
        Save(Status.Started);
        Drop();
        account = AccountId;
        performed.Clear();
        (requested, newDraft, lastScreen) = (null, false, null);
        CloseHelp();
    }

    void Enter(MenuScreenId screen)
    {
        lastScreen = screen;
        CloseHelp();
        var guide = FirstVisitGuideCatalog.GuideTo(screen, Demo);
        if (active is not null && active != guide)
        {
            Save(Status.Started);
            Drop();
        }
        if (active is not null || guide is null || guide == FirstVisitGuideCatalog.Deck && !newDraft && requested != guide) return;
        if (requested == guide)
        {
            requested = null;
            Begin(guide, 0);
        }
        else if (StatusOf(guide) <= Status.Started) Begin(guide, App.Preferences.GetInt(Key(guide, "step")));
    }

    void Take(string action)
    {
        var isNewDeck = action == "new_deck";
        if (isNewDeck) performed.ExceptWith(FirstVisitGuideCatalog.DeckActions);
        performed.Add(action);
        if (active is not null && index < steps.Count && steps[index].Action == action)
        {
            // Whoever has just searched for a member would see no cheer.
            if (action == "show_cheers") builder?.Main.Filters?.ResetFilter();
            Advance();
        }
        if (isNewDeck)
        {
            newDraft = true;
            if (StatusOf(FirstVisitGuideCatalog.Deck) <= Status.Started || requested == FirstVisitGuideCatalog.Deck)
            {
                requested = null;
                Begin(FirstVisitGuideCatalog.Deck, 0);
            }
        }
        if (action == "save_deck") newDraft = false;
    }

    void Begin(string guide, int start)
    {
        (active, navigationHint, steps) = (guide, false, [.. FirstVisitGuideCatalog.Steps(guide, Demo).Where(static step => step.Applies())]);
        index = Math.Clamp(start, 0, Math.Max(steps.Count - 1, 0));
        if (guide == FirstVisitGuideCatalog.Deck)
        {
            // Each of its two screens has steps of its own.
            var mainDeck = FirstVisitGuideCatalog.FirstMainDeckStep;
            if (stack.Current == MenuScreenId.OshiPick && index >= mainDeck) index = 0;
            if (stack.Current == MenuScreenId.MainDeck && index < mainDeck) index = mainDeck;
        }
        Save(Status.Started);
    }

    void Advance()
    {
        index++;
        Save(Status.Started);
        if (index < steps.Count) view.Hide();
        else Finish();
    }

    void Finish()
    {
        Save(Status.Finished);
        Drop();
    }

    void Drop()
    {
        (active, navigationHint) = (null, false);
        view.Hide();
    }

    void ShowStep()
    {
        if (index >= steps.Count)
        {
            Finish();
            return;
        }
        var step = steps[index];
        if (step.Screen != stack.Current) view.Hide();
        else if (step.Action is { } done && performed.Contains(done)) Advance();
        else
        {
            var target = Target(step);
            var text = Loc.T("guide." + step.Key);
            if (step.Action is not null && target is null) text = $"{Loc.T("guide.unavailable")}\n\n{text}";
            view.Show(target, $"{Loc.T("guide.title." + active)}  {index + 1}/{steps.Count}", text,
                practical: step.Action is not null, CanGoBack, final: index == steps.Count - 1);
        }
    }

    void HideAll()
    {
        view.Hide();
        CloseHelp();
    }
}
