using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Hooks the testers' tools into the game. They are always there, and look at the tester's rights whenever they are used.</summary>
public static class QaBootstrap
{
    const int LongestNote = 70;

    /// <summary>A start hook, before the first scene.</summary>
    public static void Install()
    {
        QaOutbox.Initialize();
        QaFeedback.Load();
        QaTestingToggles.Load();
        TestingTools.DisableForCapture = QaTestingToggles.TurnOffForThisRun;
        QaCardSandbox.Install();
        TestingRules.ManualOpeningHand = QaOpeningHand.Choose;

        QaFeedback.Changed -= OnVerdict;
        QaFeedback.Changed += OnVerdict;
        QaRepairs.Sync();
        QaOverlay.Create();
        QaSender.Create();
        QaErrorReporter.Create();
        CardPlayLog.Played -= OnCardPlayed;
        CardPlayLog.Played += OnCardPlayed;
        App.Quitting -= QaFeedback.SavePlays;
        App.Quitting += QaFeedback.SavePlays;

        StarterDecks.ExtraPresets = static () => TesterAccess.Granted ? QaOshiDecks.Pending() : [];
        CardPreviewView.ExtraLine = static card => TesterAccess.Granted ? VerdictLine(card) : null;
        CardStatusMarks.Of = static card => TesterAccess.Granted ? QaCardMarks.MarkOf(card) : CardMark.None;
        CardStatusMarks.DeckLine = static numbers => TesterAccess.Granted ? QaCardMarks.DeckLine(numbers) : null;
        TesterAccess.Changed -= OnAccessChanged;
        TesterAccess.Changed += OnAccessChanged;
        TestingTools.Open = static () =>
        {
            if (TesterAccess.Granted) QaToolsPanel.Create().Show();
        };
        Log.Info($"[QA] Sistema de pruebas activo.\n  Resultados: {QaFeedback.Path}\n  Por arreglar: {QaRepairs.Folder}\n  Respaldo de reportes: {QaOutbox.ArchivePath}");
    }

    /// <summary>What is known of each effect of a card, a line each.</summary>
    internal static string? VerdictLine(CardDefinition? card)
    {
        var effects = QaEffects.AllOf(card);
        return effects.Count == 0 ? null : string.Join('\n', effects.Select(static effect => QaFeedback.StatusOf(effect.Key) switch
        {
            QaVerdict.Ok => $"<color=#7ED47E>✔ {effect.Title}</color>",
            QaVerdict.Problem => $"<color=#E58A8A>✘ {effect.Title}: {Short(QaFeedback.Find(effect.Key)?.Problem ?? Loc.T("qa.mark_broken_shipped"))}</color>",
            QaVerdict.Doubtful => $"<color=#F5A04A>? {effect.Title}: {Loc.T("qa.mark_doubtful")}</color>",
            QaVerdict.Pending => $"<color=#CFCF8A>… {effect.Title}: {Loc.T("qa.mark_pending")}</color>",
            _ => $"<color=#9A9AA8>○ {effect.Title}: {Loc.T("qa.mark_untested")}</color>",
        }));
    }

    internal static string Short(string? text)
    {
        var line = (text ?? "").Replace('\n', ' ').Trim();
        return line.Length <= LongestNote ? line : line[..(LongestNote - 3)] + "...";
    }

    static void OnVerdict()
    {
        QaOshiDecks.Invalidate();
        QaRepairs.Sync();
        CardStatusMarks.RaiseChanged();
    }

    static void OnAccessChanged()
    {
        QaTestingToggles.Reapply();
        CardStatusMarks.RaiseChanged();
        QaOshiDecks.Invalidate();
    }

    /// <summary>Every play is noted; a tester may be asked about their own.</summary>
    static void OnCardPlayed(CardPlay play)
    {
        if (TutorialRun.Active) return;
        QaFeedback.RecordPlay((play.ByOpponent ? "Rival: " : "") + play.Describe(), MatchSnapshot.Take());
        if (play.ByOpponent || !TesterAccess.Granted || !QaTestingToggles.AskEffects) return;
        QaOverlay.Instance?.Report(QaEffects.Resolve(play.Card, play.Kind, play.Detail));
    }
}
