using System.Collections;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;

namespace VeskaTCG.View;

/// <summary>Asks the player whatever an effect or a rule wants to know: one card, several, a number, or yes or no.</summary>
public sealed partial class CardChooserView : Component
{
    const int HintPriority = 20;

    readonly List<CardInstance> marked = [];

    ChoiceMetadata? details;
    Func<bool>? expired;
    InformationView? information;
    Player? decisionController;
    IDisposable? permission;

    int questions;
    bool dismissed;
    bool confirmed;
    bool revealing;
    int minCount;
    int maxCount;
    Func<IReadOnlyList<CardInstance>, bool>? accept;

    public bool? Answer { get; private set; }
    public int? Number { get; private set; }
    public CardInstance? Picked { get; private set; }

    /// <summary>The chosen cards in the order in which the player marked them.</summary>
    public List<CardInstance> PickedMany => [.. marked];

    bool IsOver => dismissed || expired?.Invoke() == true;

    /// <summary>What the player calls a place for cards.</summary>
    public static string ZoneLabel(string? name) => string.IsNullOrEmpty(name) ? "" : Loc.T("chooser.zone." + name);

    /// <summary>Says what the next questions are about, who decides, and when they are no longer worth an answer.</summary>
    public void Configure(ChoiceMetadata? context, Func<bool>? cancellation, InformationView? visibility, Player? controller)
    {
        EndReveal();
        (details, expired, information, decisionController) = (context, cancellation, visibility, controller);
    }

    public IEnumerator Ask(CardInstance? source, string question)
    {
        Answer = null;
        Begin(0, 0);
        var asked = Open(question);
        try
        {
            ShowSource(source);
            ShowYesNo(true);
            while (Answer is null && !HasEnded(asked)) yield return null;
        }
        finally
        {
            End(asked);
        }
    }

    public IEnumerator AskNumber(CardInstance? source, int min, int max, string question)
    {
        if (details?.Rps is { Result: false } game)
        {
            yield return AskRps(source, game);
            yield break;
        }
        Number = null;
        Begin(0, 0);
        var asked = Open(question);
        try
        {
            ShowSource(source);
            if (YesButton is null || max < min) Number = max;
            else OfferNumbers(min, max);
            while (Number is null && !HasEnded(asked)) yield return null;
        }
        finally
        {
            End(asked);
        }
    }

    /// <summary>Lets the player click one card.</summary>
    public IEnumerator Choose(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance>? shown, string reason)
    {
        Picked = null;
        candidates = TutorialRun.FilterCards(candidates);
        if (candidates.Count == 0) yield break;
        Begin(1, 1);
        var asked = Open(reason, guided: TutorialRun.IsAsking);
        try
        {
            Lay(candidates, shown, card => Picked = card);
            RefreshConfirm();
            while (Picked is null && !HasEnded(asked)) yield return null;
        }
        finally
        {
            End(asked);
        }
    }

    /// <summary>Lets the player mark cards, and confirm.</summary>
    public IEnumerator ChooseMany(
        IReadOnlyList<CardInstance>? candidates, IReadOnlyList<CardInstance>? shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? acceptSet, string reason, bool reveal)
    {
        candidates = TutorialRun.FilterCards(candidates ?? []);
        Begin(TutorialRun.MinimumCards(min, max), max);
        (revealing, accept) = (reveal, acceptSet);
        if (candidates.Count == 0 && shown is not { Count: > 0 }) yield break;
        var asked = Open(reason, guided: TutorialRun.IsAsking);
        try
        {
            Lay(candidates, shown, Toggle);
            Show(ConfirmButton, true);
            RefreshConfirm();
            while (!confirmed && !HasEnded(asked)) yield return null;
        }
        finally
        {
            End(asked);
        }
    }

    public void Confirm()
    {
        if (!IsOver && IsValid()) confirmed = true;
    }

    public void AnswerYes() => Answer = true;

    public void AnswerNo() => Answer = false;

    /// <summary>Ends an open question without an answer.</summary>
    public void Dismiss()
    {
        dismissed = true;
        Close();
    }

    /// <summary>Whether a question waits in vain: it is dismissed, out of date, or another one has taken its place.</summary>
    bool HasEnded(int asked) => asked != questions || IsOver;

    /// <summary>Closes the dialog, unless it already shows the next question.</summary>
    void End(int asked)
    {
        if (asked == questions) Close();
    }

    void Begin(int min, int max)
    {
        marked.Clear();
        (minCount, maxCount, accept, revealing, confirmed) = (min, max, null, false, false);
    }

    void Toggle(CardInstance card)
    {
        if (IsOver || !currentCandidates.Contains(card)) return;
        if (!marked.Remove(card))
        {
            if (!CanAppend(card)) return;
            if (marked.Count >= maxCount)
            {
                if (maxCount != 1) return;
                marked.Clear();
            }
            marked.Add(card);
        }
        foreach (var (shown, view) in cardViews)
        {
            var raised = marked.Contains(shown);
            view.Node.Position = restPositions[shown] + (raised ? new(0, RaiseMarked / cardsNode!.Scale.X) : default);
            view.SetHighlighted(raised);
            if (view.Node.Child(MarkName) is { } mark) mark.Active = raised;
        }
        RefreshConfirm();
    }

    bool CanAppend(CardInstance card)
    {
        if (details is not { ValidatePartialSelection: true } || accept is null) return true;
        if (marked.Count >= maxCount) return false;
        try
        {
            return accept([.. marked, card]);
        }
        catch (Exception)
        {
            // Whether the growing selection can be judged at all is up to the effect; the whole one is logged.
            return false;
        }
    }

    bool IsValid()
    {
        if (marked.Count < minCount || marked.Count > maxCount) return false;
        if (marked.Count == 0 || accept is null) return true;
        try
        {
            return accept(marked);
        }
        catch (Exception failure)
        {
            Log.Warning("[Choice] Validation failed: " + failure.Message);
            return false;
        }
    }

    void RefreshConfirm()
    {
        RefreshPartialChoices();
        var valid = IsValid();
        if (ConfirmButton is not null)
        {
            ConfirmButton.Interactable = valid;
            // Choosing nothing is allowed, but not what the dialog suggests.
            ConfirmButton.SetAccent(marked.Count > 0 || !CardsOpen);
            ButtonSelectionFeedback.SetAvailable(ConfirmButton, valid);
        }
        Write(ConfirmLabel, maxCount == 0 ? Loc.T("chooser.continue")
            : marked.Count > 0 || minCount > 0 ? Loc.T(revealing ? "chooser.reveal" : "chooser.confirm", marked.Count, maxCount)
            : Loc.T("chooser.skip"));

        var state = marked.Count < minCount ? Loc.T("chooser.need", minCount - marked.Count)
            : marked.Count > maxCount ? Loc.T("chooser.too_many", maxCount)
            : Loc.T(valid ? "chooser.ready" : "chooser.condition");
        Write(statusText, $"{Loc.T("chooser.progress", marked.Count, minCount, maxCount)} — {state}");
        ShowFooter(1200, ConfirmButton is { Node.Active: true } ? 42 : 147, 203);
        if (statusText is not null) statusText.Color = valid ? Style.Good : Style.Warn;
        foreach (var (card, label) in orderLabels)
            label.Text = marked.IndexOf(card) is >= 0 and var place ? FormattableString.Invariant($"{place + 1}") : "";
    }

    void RefreshPartialChoices()
    {
        // Where nothing more can be marked, nothing invites to it.
        var full = maxCount > 1 && marked.Count >= maxCount;
        foreach (var (card, view) in cardViews)
        {
            var selectable = currentCandidates.Contains(card) && (marked.Contains(card) || CanAppend(card));
            view.SetPlayable(selectable && (!full || marked.Contains(card)));
            if (details is not { ValidatePartialSelection: true }) continue;
            if (view.Get<Button>() is { } button) button.Interactable = selectable;
            view.Node.GetOrAdd<Group>().Alpha = selectable ? 1 : UnfitAlpha;
        }
    }

    string Context()
    {
        if (details is null) return "";
        var parts = new List<string>();
        if (details.Blow is { } blow)
            parts.Add($"<color=#FFE9B8>{Loc.T(blow.Damage is null ? "chooser.blow_dealt" : "chooser.blow", CardText.Name(blow.Target), blow.HpLeft, blow.Damage ?? 0)}</color>");
        if (TestingRules.ManualOpponent && !string.IsNullOrEmpty(details.Decider)) parts.Add(Loc.T("chooser.decider", details.Decider));
        if (!string.IsNullOrEmpty(details.SourceName)) parts.Add(Loc.T("chooser.source", CardText.Title(details.SourceName)));
        if (!string.IsNullOrEmpty(details.Origin)) parts.Add(Loc.T("chooser.origin", ZoneLabel(details.Origin)));
        if (!string.IsNullOrEmpty(details.Destination)) parts.Add(Loc.T("chooser.destination", ZoneLabel(details.Destination)));
        if (details.Ordered) parts.Add(Loc.T("chooser.order_help"));
        return string.Join("  ·  ", parts);
    }

    void EndReveal()
    {
        permission?.Dispose();
        permission = null;
    }
}
