using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Asks players what card effects need to know. Without anyone to ask, every question has a fixed answer.</summary>
public static partial class CardChoice
{
    /// <summary>A pick from more cards than this shows only those that may be taken.</summary>
    public const int MaxShown = 12;

    [ThreadStatic] static Player? currentChooser;
    [ThreadStatic] static bool looking;

    public static IChoiceSource? Source { get; set; }

    /// <summary>The player who decides the next questions on this thread, when it is not the owner of the ability's card.</summary>
    public static Player? CurrentChooser
    {
        get => currentChooser;
        set => currentChooser = value;
    }

    /// <summary>Set while a player picks among looked-at cards, of which the picked ones are then shown to both.</summary>
    public static bool Looking
    {
        get => looking;
        set => looking = value;
    }

    public static Player? ChooserNow => currentChooser ?? AbilityContext.CurrentSource?.Owner;

    /// <summary>Hands all questions to the given player until the handle is disposed.</summary>
    public static IDisposable AskedOf(Player? chooser) => new Handover(chooser);

    public static bool Confirm(CardInstance? source, string question, bool defaultAnswer = true) =>
        Source?.Confirm(source, question) ?? defaultAnswer;

    /// <summary>
    /// The last word before a price is paid. Where nothing that is printed beside it would come of it, the player is warned:
    /// another card may answer the payment. The computer keeps what it has.
    /// </summary>
    public static bool PaysAnyway(CardInstance? source, bool helps) => helps || Confirm(source, Prompts.PayForNothing, defaultAnswer: false);

    public static int PickCount(CardInstance? source, int min, int max, string question, int? defaultChoice = null)
    {
        if (min >= max) return Math.Max(0, max);
        if (Source?.PickNumber(source, min, max, question) is { } answer && answer >= min && answer <= max) return answer;
        return defaultChoice is { } choice && choice >= min && choice <= max ? choice : max;
    }

    sealed class Handover : IDisposable
    {
        readonly Player? previous = currentChooser;
        bool ended;

        public Handover(Player? chooser) => currentChooser = chooser;

        public void Dispose()
        {
            if (ended) return;
            ended = true;
            currentChooser = previous;
        }
    }
}
