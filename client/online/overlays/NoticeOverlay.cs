using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

/// <summary>Tells all players something: a line at the top of the screen, and once after an update what is new in it.</summary>
public sealed partial class NoticeOverlay : Component
{
    const double PollSeconds = 900;

    static NoticeOverlay? instance;

    Manifest news = new();

    /// <summary>The line would lie on the rival's hand, or on what the tutorial says.</summary>
    bool silent;

    public static bool PatchNotesOpen => instance.IsAlive() && instance.notesPanel.IsAlive();

    string CurrentText => NoticeRules.StripText(news.announcement,
        offer.UpdateAvailable ? Loc.T("notice.update_available", GateConfig.Display(news.latest)) : "");

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (instance.IsAlive() || App.Window is NoWindow || WebDemo.Active) return;
        new Node(nameof(NoticeOverlay)).Add<NoticeOverlay>();
    }

    /// <summary>The notices in this language, by version and language.</summary>
    public static string ReadPatchNotes(string version)
    {
        foreach (var language in new[] { Loc.Code(Loc.Current), "en", "es" })
        {
            try
            {
                var path = Path.Combine(App.Folders.Content, "PatchNotes", $"{GateConfig.Display(version)}.{language}.txt");
                if (StreamingFiles.Exists(path)) return StreamingFiles.ReadAllText(path).Trim();
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                Log.Warning("[Notice] The patch notes can't be read", failure);
            }
        }
        return "";
    }

    public void Show(string? announcement, string? latest) => Show(new() { announcement = announcement, latest = latest });

    public void Show(Manifest told)
    {
        (news, offer) = (told, OfferIn(told));
        Repaint();
    }

    protected override void OnCreated()
    {
        instance = this;
        Build();
        Repaint();
    }

    protected override void OnEnabled() => Loc.Changed += Repaint;

    protected override void OnDisabled() => Loc.Changed -= Repaint;

    protected override void OnStarted()
    {
        StartRoutine(OfferPatchNotes());
        StartRoutine(Poll());
    }

    protected override void OnUpdate()
    {
        if (silent != InMatch) Repaint();
    }

    void Repaint()
    {
        var text = CurrentText;
        (stripText.Font, stripText.Text) = (Loc.CurrentFont(), text);
        silent = InMatch;
        strip.Active = !silent && text.Length > 0 && text != App.Preferences.GetText(NoticeRules.DismissedKey);
        PaintUpdateButton();
    }

    /// <summary>The line comes back only with other words.</summary>
    void Dismiss()
    {
        App.Preferences.Set(NoticeRules.DismissedKey, CurrentText);
        App.Preferences.Save();
        Repaint();
    }

    IEnumerator Poll()
    {
        while (true)
        {
            if (GateConfig.HasService)
                yield return ServiceRequest.Get("/v1/manifest", GateConfig.TimeoutSeconds, answer =>
                {
                    if (answer.Succeeded && answer.Read<Manifest>() is { } told) Show(told);
                });
            yield return Wait.RealSeconds(PollSeconds);
        }
    }

    IEnumerator OfferPatchNotes()
    {
        yield return Wait.Until(static () => Scenes.Current == MenuSceneNames.Main);
        var (current, lastSeen) = (GateConfig.DisplayVersion, App.Preferences.GetText(NoticeRules.LastVersionKey));
        App.Preferences.Set(NoticeRules.LastVersionKey, current);
        App.Preferences.Save();
        if (NoticeRules.ShouldShowPatchNotes(lastSeen, current, GateConfig.TesterCode.Length > 0) && ReadPatchNotes(current) is { Length: > 0 } notes)
            ShowNotes(current, notes);
    }

    /// <summary>What the service tells all players.</summary>
    public sealed class Manifest
    {
        public string? latest { get; set; }
        public string? announcement { get; set; }

        /// <summary>The page where players get the newest version.</summary>
        public string? downloadUrl { get; set; }

        /// <summary>The Windows version of it, as a zip file.</summary>
        public string? packageUrl { get; set; }
        public string? packageSha256 { get; set; }

        /// <summary>The digest of the phone's package, which lies beside the page.</summary>
        public string? apkSha256 { get; set; }
    }
}
