/*
 * Holds the results of a card's questions, which the caller reads from the properties once the
 * matching iterator has finished. Being iterators, the asking methods do nothing when called; the
 * old result is cleared at the first step.
 */
using System.Collections;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Asks the player a card's question: yes or no, a number, or cards.</summary>
public sealed class CardChooserView : Component
{
    /// <summary>
    /// Null means no answer, which is not the same as false.
    /// </summary>
    public bool? Answer { get; private set; }
    public int? Number { get; private set; }
    public CardInstance? Picked { get; private set; }
    public List<CardInstance> PickedMany { get; } = [];

    public void Configure(ChoiceMetadata? context, Func<bool>? cancellation, InformationView? visibility, Player? controller) { }

    public IEnumerator Ask(CardInstance? source, string question)
    {
        Answer = null;
        yield break;
    }

    public IEnumerator AskNumber(CardInstance? source, int min, int max, string question)
    {
        // Clears the number alone; results of other kinds of question stay as they were.
        Number = null;
        yield break;
    }

    public IEnumerator Choose(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason)
    {
        Picked = null;
        yield break;
    }

    public IEnumerator ChooseMany(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? acceptSet, string reason, bool reveal)
    {
        // The list is emptied in place, so whoever keeps a reference to it must copy the cards
        // before the next question.
        PickedMany.Clear();
        yield break;
    }

    public IEnumerator ShowRpsResult(CardInstance? source, EffectRpsContext game, bool localIsLeft)
    {
        yield break;
    }

    public void Dismiss() { }
}
