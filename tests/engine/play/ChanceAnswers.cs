using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>Players who answer every question at random.</summary>
sealed class ChanceAnswers(Random chance) : IChoiceSource, IVeskamemChoiceSource
{
    public static void Sit(Random chance)
    {
        var answers = new ChanceAnswers(chance);
        CardChoice.Source = answers;
        VeskamemChoice.Source = answers;
    }

    public bool IsInteractive => true;

    public CardInstance? PickOne(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason) => Any(candidates);

    public IReadOnlyList<CardInstance>? PickMany(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? accept, string reason)
    {
        var cards = candidates.ToArray();
        chance.Shuffle(cards);
        return cards[..chance.Next(min, max + 1)];
    }

    public bool? Confirm(CardInstance? source, string question) => chance.Next(4) > 0;

    public int? PickNumber(CardInstance? source, int min, int max, string question) => chance.Next(min, max + 1);

    public VeskamemStack? PickOne(IReadOnlyList<VeskamemStack> candidates, string reason) => chance.Next(8) == 0 ? null : Any(candidates);

    T? Any<T>(IReadOnlyList<T> candidates) where T : class => candidates.Count == 0 ? null : candidates[chance.Next(candidates.Count)];
}
