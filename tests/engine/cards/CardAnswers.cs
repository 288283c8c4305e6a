/*
 * Plays back a prepared list of answers while a card asks its questions, and keeps those questions
 * for the test to read. The constructor installs the new object as the source of both card and
 * member choices, so it has to exist before the card acts. Each choice takes the next answer from
 * one shared queue, in the order asked, and names are looked up among what is offered. Once the
 * queue is empty, each method returns null.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>Answers questions with names: each answer must fit what is offered, so a test fails where the card asks something else.</summary>
sealed class CardAnswers : IChoiceSource, IVeskamemChoiceSource
{
    readonly Queue<object> prepared;

    public CardAnswers(IEnumerable<object> answers)
    {
        prepared = new(answers);
        CardChoice.Source = this;
        VeskamemChoice.Source = this;
    }

    public bool IsInteractive => false;
    public List<string> Questions { get; } = [];

    public CardInstance? PickOne(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason) =>
        Next(reason) is { } name ? Named(candidates, name, reason) : null;

    public IReadOnlyList<CardInstance>? PickMany(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? accept, string reason)
    {
        switch (Next(reason))
        {
            case null:
                return null;
            // An empty string is an answer that picks nobody, while null gives no answer at all.
            case "":
                return [];
            case string[] names:
                var left = candidates.ToList();
                // A picked card leaves the list, so naming "Ida" twice needs two of her on offer.
                // ToList runs these removals at once and in order.
                return names.Select(name =>
                {
                    var card = Named(left, name, reason);
                    left.Remove(card);
                    return card;
                }).ToList();
            case { } name:
                return [Named(candidates, name, reason)];
        }
    }

    public bool? Confirm(CardInstance? source, string question) => (bool?)Next(question);

    public int? PickNumber(CardInstance? source, int min, int max, string question) => (int?)Next(question);

    public VeskamemStack? PickOne(IReadOnlyList<VeskamemStack> candidates, string reason)
    {
        if (Next(reason) is not { } name) return null;
        var card = Named(candidates.Select(member => member.TopCard).ToList(), name, reason);
        return candidates.First(member => member.TopCard == card);
    }

    object? Next(string question)
    {
        // Noted before the queue is read, so a question that finds no answer is listed too.
        Questions.Add(question);
        return prepared.TryDequeue(out var answer) ? answer : null;
    }

    static CardInstance Named(IReadOnlyList<CardInstance> candidates, object name, string question) =>
        candidates.FirstOrDefault(card => Board.Is(card, (string)name))
        ?? throw new InvalidOperationException($"\"{question}\" offers {string.Join(", ", candidates)}, not {name}.");
}
