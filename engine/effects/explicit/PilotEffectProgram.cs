using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card effect that stops at every question and can be taken up again from its <see cref="Frame"/>.</summary>
public sealed partial class PilotEffectProgram
{
    const int LastStep = 5;

    readonly GameState state;
    readonly Dictionary<int, CardInstance> cards;
    readonly bool pauseForDie;

    /// <param name="state">The match.</param>
    /// <param name="source">The card whose effect it is.</param>
    /// <param name="resolution">The id of this resolution, such as "pilot-3".</param>
    /// <param name="checkpoint">Where an interrupted effect goes on.</param>
    /// <param name="retained">Cards that the interrupted effect had taken out of every zone.</param>
    /// <param name="pauseForDie">Stop after a roll, so that the die can be shown.</param>
    public PilotEffectProgram(
        GameState state, CardInstance source, string resolution, EffectFrame? checkpoint = null, IEnumerable<CardInstance>? retained = null, bool pauseForDie = false)
    {
        this.state = state;
        this.pauseForDie = pauseForDie;
        Source = source;
        cards = Index(state, retained ?? []);
        cards[source.InstanceId] = source;
        var seat = source.Owner == state.Player1 ? 0 : 1;
        Frame = checkpoint?.Copy() ?? new EffectFrame
        {
            Program = source.Definition.CardNumber ?? "",
            Resolution = resolution,
            Source = source.InstanceId,
            Seat = seat,
        };
        Validate(resolution, seat);
    }

    public EffectFrame Frame { get; }
    public CardInstance Source { get; }
    public Player Owner => Frame.Seat == 0 ? state.Player1 : state.Player2;
    public IReadOnlyDictionary<int, CardInstance> Cards => cards;

    public static bool Supports(CardInstance source, string? ability = null) => source.Definition.CardNumber switch
    {
        "qBP01-102" or "qBP01-103" or "qBP02-084" or "qBP08-096" => true,
        "qBP02-007" => ability == SamplingSkill,
        _ => false,
    };

    /// <summary>Runs to the next question. None: the effect has ended, or pauses.</summary>
    public ExplicitDecision? Advance(DecisionReply? reply)
    {
        if (Frame.Complete) return null;
        return Frame.Program switch
        {
            "qBP01-102" => RevealSingers(reply),
            "qBP01-103" => SearchOshiColor(reply),
            "qBP02-007" => Sampling(reply),
            "qBP02-084" => DrawAndRoll(reply),
            _ => SearchTwice(reply),
        };
    }

    void Validate(string resolution, int seat)
    {
        var ability = Frame.Program == "qBP02-007" ? SamplingSkill : null;
        var fits = Frame.Version == 1 && Frame.Source == Source.InstanceId && Frame.Program == Source.Definition.CardNumber && Frame.Seat == seat;
        Require(fits && Supports(Source, ability), "Invalid pilot checkpoint");
        Require(Frame.Looked.Concat(Frame.Selected).All(cards.ContainsKey), "Missing retained cards");
        var continues = Frame.Resolution == resolution && Frame.Step is >= 0 and <= LastStep && Frame.DecisionNumber >= 0;
        Require(continues && !(Frame.Complete && Frame.Waiting is not null), "Invalid continuation");
        Require(Frame.Waiting is not { } waiting || CanWaitFor(waiting), "Invalid pending decision");
    }

    bool CanWaitFor(ExplicitDecision waiting) =>
        waiting.Id == $"{Frame.Resolution}:{Frame.DecisionNumber}" && waiting.Seat == Frame.Seat && waiting.Kind == DecisionKind.Cards
        && waiting.Min >= 0 && waiting.Min <= waiting.Max && waiting.Max <= waiting.Candidates.Count
        && waiting.Candidates.Distinct().Count() == waiting.Candidates.Count
        && waiting.Candidates.Concat(waiting.Shown).All(cards.ContainsKey);

    static void Require(bool condition, string refusal)
    {
        if (!condition) throw new ArgumentException(refusal);
    }

    static Dictionary<int, CardInstance> Index(GameState state, IEnumerable<CardInstance> retained)
    {
        var all = state.Player1.AllCards().Concat(state.Player2.AllCards()).Concat(state.ResolutionZone.Cards).Concat(retained);
        var index = new Dictionary<int, CardInstance>();
        foreach (var card in all) index[card.InstanceId] = card;
        return index;
    }

    List<CardInstance> List(IEnumerable<int> ids) => ids.Select(id => cards[id]).ToList();

    ExplicitDecision Ask(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max, string reason, string origin, string destination,
        bool ordered = false, bool reveal = false)
    {
        Frame.DecisionNumber++;
        return new()
        {
            Id = $"{Frame.Resolution}:{Frame.DecisionNumber}",
            Seat = Frame.Seat,
            Kind = DecisionKind.Cards,
            Reason = reason,
            Origin = origin,
            Destination = destination,
            Min = min,
            Max = Math.Min(max, candidates.Count),
            Candidates = candidates.Select(card => card.InstanceId).ToList(),
            Shown = shown.Select(card => card.InstanceId).ToList(),
            Ordered = ordered,
            Reveal = reveal,
        };
    }

    /// <summary>Offers a deck search; nothing is asked when no card fits.</summary>
    ExplicitDecision? Search(Func<CardDefinition, bool> filter)
    {
        var deck = Owner.Deck.Cards;
        var candidates = deck.Where(card => filter(card.Definition)).ToList();
        if (candidates.Count == 0) return null;
        return Ask(candidates, Around(deck, candidates), 0, 1, Prompts.DeckCard, "deck", "hand");
    }

    static IReadOnlyList<CardInstance> Around(List<CardInstance> zone, List<CardInstance> candidates) =>
        zone.Count <= CardChoice.MaxShown ? zone : candidates;

    void Move(DecisionReply? reply, Zone<CardInstance> from, Zone<CardInstance> to, bool? faceUp = null)
    {
        foreach (var card in List(reply?.Cards ?? [])) EffectOperations.Move(card, from, to, faceUp);
    }

    /// <summary>Takes the found card openly; the deck is shuffled also when there is none.</summary>
    void CommitSearch(DecisionReply? reply)
    {
        Move(reply, Owner.Deck, Owner.Hand, faceUp: true);
        foreach (var card in List(reply?.Cards ?? [])) CardChoice.Announce([card], [card]);
        ShuffleDeck();
    }

    void ShuffleDeck() => Effects.Shuffle(Owner.Deck.Cards, state.Rng);

    ExplicitDecision? Finish()
    {
        Frame.Complete = true;
        return null;
    }
}
