/*
 * Gives card effects an interface for asking, and a request type that carries question and answer
 * together. Both picks return null at once, so the calling thread does not wait here, and
 * TakePending returns null as well. CancelPending only turns Interactive off.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>Carries the questions of card effects from their thread to the main one.</summary>
public sealed class PlayerChoiceSource : IChoiceSource
{
    public bool Interactive { get; set; }
    /// <summary>
    /// In milliseconds, so two minutes; SetupOnline replaces it with -1.
    /// </summary>
    public int TimeoutMs { get; set; } = 120_000;

    public CardInstance? PickOne(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason) => null;

    public IReadOnlyList<CardInstance>? PickMany(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? accept, string reason) => null;

    public Request? TakePending() => null;

    public static void Answer(Request request, CardInstance? chosen) { }

    public static void AnswerMany(Request request, IReadOnlyList<CardInstance>? chosen) { }

    public static void AnswerQuestion(Request request, bool? yes) { }

    public static void AnswerNumber(Request request, int? number) { }

    public void CancelPending() => Interactive = false;

    /// <summary>One question, and in time its answer.</summary>
    public sealed class Request
    {
        public List<CardInstance> Candidates { get; init; } = [];
        public List<CardInstance> Shown { get; init; } = [];
        public string Reason { get; init; } = "";
        public bool Many { get; init; }
        public int Min { get; init; }
        public int Max { get; init; }
        public Func<IReadOnlyList<CardInstance>, bool>? Accept { get; init; }
        public bool Number { get; init; }
        public bool Question { get; init; }
        /// <summary>
        /// When Chooser is null, ChooserOf in TurnController asks the owner of this card, and
        /// without a card the turn player.
        /// </summary>
        public CardInstance? Source { get; set; }
        public ChoiceMetadata Details { get; init; } = new();
        public Player? Chooser { get; set; }
        public bool Reveal { get; init; }
        /// <summary>
        /// ReceiveAnswer in TurnController polls this and ends once it is true. The setter is
        /// internal, so other assemblies can only read it.
        /// </summary>
        public bool Expired { get; internal set; }
        public CardInstance? Answer { get; internal set; }
        public IReadOnlyList<CardInstance>? Answers { get; internal set; }
        /// <summary>
        /// Nullable, so that a chosen 0 differs from no answer.
        /// </summary>
        public int? Count { get; internal set; }
        /// <summary>
        /// Three states: yes, no, and null for no answer.
        /// </summary>
        public bool? Yes { get; internal set; }
    }
}
