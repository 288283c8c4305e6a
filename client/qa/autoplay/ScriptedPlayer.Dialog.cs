using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

// Answers what the dialog asks, with its own cards and buttons.
partial class ScriptedPlayer
{
    void AnswerDialog()
    {
        var dialog = scene.Chooser;
        if (dialog.Node.GetAllInChildren<Button>().LastOrDefault(button => button.Node.Name.StartsWith("Chooser_Number")) is { } largest) Press(largest);
        else if (dialog.YesButton is { IsActive: true } yes) Press(dialog.AskedFor == ChoiceText.Show(Prompts.PayForNothing) ? dialog.NoButton! : yes);
        else
        {
            if (dialog.CardsOpen) MarkCards(dialog);
            if (dialog.ConfirmButton is { IsActive: true, Interactable: true } confirm) Press(confirm);
        }
    }

    void MarkCards(CardChooserView dialog)
    {
        var cards = dialog.Node.GetAllInChildren<CardView>().Where(view => view.Instance is not null).ToLookup(view => view.Instance!);
        foreach (var card in Wanted(dialog.Question))
            if (cards[card].First().Get<Button>() is { } button) Press(button);
    }

    /// <summary>What the computer would take; where it has no opinion, the first cards that will do.</summary>
    IEnumerable<CardInstance> Wanted(PlayerChoiceSource.Request question)
    {
        if (question is { Min: 1, Max: 1 } && OpponentAi.ChooseCard(start.LocalPlayer, question) is { } best && IsValid([best])) return [best];
        return OpponentAi.ChooseCards(start.LocalPlayer, question)
            ?? Enumerable.Range(question.Min, question.Max - question.Min + 1).Reverse().Where(count => count <= question.Candidates.Count)
                .SelectMany(count => Selections(question.Candidates, count)).FirstOrDefault(IsValid) ?? [];

        bool IsValid(IReadOnlyList<CardInstance> cards) =>
            CardChoice.IsValid(cards, question.Candidates, question.Min, question.Max, question.Accept);
    }

    static IEnumerable<List<CardInstance>> Selections(IReadOnlyList<CardInstance> cards, int count)
    {
        if (count == 0) return [[]];
        return Enumerable.Range(0, cards.Count - count + 1)
            .SelectMany(first => Selections([.. cards.Skip(first + 1)], count - 1).Select(rest => (List<CardInstance>)[cards[first], .. rest]));
    }

    static void Press(Button button) => button.Click?.Invoke();
}
