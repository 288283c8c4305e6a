using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

/// <summary>A player at the table: answers from a prepared list and notes what was asked.</summary>
sealed class Answers : IChoiceSource, IVeskamemChoiceSource
{
    readonly Queue<object?> prepared = [];

    /// <param name="answers">In the order of the questions: a card, a list of cards, a member, a bool, an int, or null for no answer.</param>
    public Answers(params object?[] answers)
    {
        foreach (var answer in answers) prepared.Enqueue(answer);
        CardChoice.Source = this;
        VeskamemChoice.Source = this;
    }

    public bool IsInteractive { get; init; } = true;
    public List<string> Questions { get; } = [];
    public List<ChoiceMetadata> Descriptions { get; } = [];
    public IReadOnlyList<CardInstance> Shown { get; private set; } = [];

    public CardInstance? PickOne(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason) =>
        Next<CardInstance>(reason, shown);

    public IReadOnlyList<CardInstance>? PickMany(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? accept, string reason) =>
        Next<object>(reason, shown) switch
        {
            CardInstance card => [card],
            IReadOnlyList<CardInstance> cards => cards,
            _ => null,
        };

    public bool? Confirm(CardInstance? source, string question) => Next<object>(question, []) as bool?;

    public int? PickNumber(CardInstance? source, int min, int max, string question) => Next<object>(question, []) as int?;

    public VeskamemStack? PickOne(IReadOnlyList<VeskamemStack> candidates, string reason) => Next<VeskamemStack>(reason, []);

    T? Next<T>(string question, IReadOnlyList<CardInstance> shown) where T : class
    {
        Questions.Add(question);
        Descriptions.Add(ChoiceMetadata.Capture(shown));
        Shown = shown;
        return prepared.TryDequeue(out var answer) ? (T?)answer : null;
    }
}
