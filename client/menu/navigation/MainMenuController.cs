using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Qa;

namespace VeskaTCG.Menu;

/// <summary>What all screens of a menu scene share: the choice of language, the options, and the short messages.</summary>
public sealed class MainMenuController : Component
{
    const float NoticeSeconds = 3.5f;
    const float LettersReadASecond = 12;
    const float FadeIn = 0.15f;
    const float FadeOut = 0.3f;

    Routine? noticeRoutine;

    public ScreenStack? Stack { get; set; }
    public Group? NoticeGroup { get; set; }
    public Label? NoticeText { get; set; }
    public Group? OptionsGroup { get; set; }

    /// <summary>The row of the options that leads to the choice of language.</summary>
    public Node? LanguageRow { get; set; }

    /// <summary>The row of the options that leads to the testers' tools.</summary>
    public Node? TesterRow { get; set; }

    /// <summary>Tells the player something in passing.</summary>
    public void Notice(string message)
    {
        if (NoticeText is not null) (NoticeText.Text, NoticeText.Font) = (message, Loc.CurrentFont());
        noticeRoutine?.Stop();
        noticeRoutine = StartRoutine(ShowNotice());
    }

    public void OpenOptions() => SetGroup(OptionsGroup, 1);

    public void CloseOptions() => SetGroup(OptionsGroup, 0);

    public void OpenLanguage()
    {
        CloseOptions();
        Stack?.Push(MenuScreenId.Language);
    }

    public void ChooseSpanish() => Choose(Lang.Es);

    public void ChooseEnglish() => Choose(Lang.En);

    public void ChooseJapanese() => Choose(Lang.Ja);

    public void OpenTesterTools()
    {
        CloseOptions();
        TestingTools.Open?.Invoke();
    }

    public void PlayMultiplayer() => Notice(Loc.T("notice.multiplayer_pending"));

    public void OpenMusic() => Notice(Loc.T("notice.music_pending"));

    public void QuitGame() => Leaving.Quit();

    protected override void OnCreated()
    {
        SetGroup(NoticeGroup, 0);
        SetGroup(OptionsGroup, 0);
    }

    protected override void OnLateUpdate()
    {
        if (noticeRoutine is null && FileNews.Take() is { } news) Notice(news);
        // The rights come and go while the options are open.
        if (TesterRow is not null) TesterRow.Active = TestingTools.Available;
    }

    protected override void OnStarted()
    {
        if (LanguageRow is not null) LanguageRow.Active = !LocaleLock.Locked;
        if (App.Preferences is Preferences settings) FileNews.Found("files.settings", settings.Condition);
        DeckStorage.SeedRecipes();
        StartRoutine(Prepare());
        MenuFloatingCards.Install(Stack, OptionsGroup);
        CommunityProgressView.Install(Stack, OptionsGroup);
        FirstVisitGuides.Install(Stack, OptionsGroup);
    }

    void Choose(Lang lang)
    {
        Loc.Use(lang, remember: true);
        CloseOptions();
        Stack?.Root(MenuScreenId.Home);
    }

    /// <summary>Readies the deck builder piece by piece, so that it opens at once.</summary>
    IEnumerator Prepare()
    {
        yield return null;
        foreach (var builder in Scenes.FindAll<DeckBuilderFlow>(includeInactive: true))
        {
            builder.PrepareShelf();
            yield return null;
            yield return builder.PrepareFilters();
        }
        foreach (var grid in Scenes.FindAll<CardGridView>(includeInactive: true)) yield return grid.PreparePool();
        foreach (var thumbs in Scenes.FindAll<DeckThumbsView>(includeInactive: true)) yield return thumbs.PreparePool();
    }

    IEnumerator ShowNotice()
    {
        SetGroup(NoticeGroup, 0);
        yield return null;
        for (var t = Clock.Delta; t < FadeIn; t += Clock.Delta)
        {
            SetGroup(NoticeGroup, t / FadeIn);
            yield return null;
        }
        SetGroup(NoticeGroup, 1);
        yield return Wait.Seconds(Math.Max(NoticeSeconds, (NoticeText?.Text.Length ?? 0) / LettersReadASecond));
        for (var t = Clock.Delta; t < FadeOut; t += Clock.Delta)
        {
            SetGroup(NoticeGroup, 1 - t / FadeOut);
            yield return null;
        }
        SetGroup(NoticeGroup, 0);
        noticeRoutine = null;
    }

    static void SetGroup(Group? group, float alpha)
    {
        if (group is null) return;
        group.Alpha = alpha;
        group.BlocksPointer = group.Interactable = alpha > 0.01f;
    }
}
