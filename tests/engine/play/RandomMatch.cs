/*
 * Plays a match from setup to result without anybody at the table. The constructor builds the
 * state and sets up both decks; Play then repeats PlayTurn, which runs the phases of the engine
 * and lets the turn player act in the main and performance phases. Act lists candidate actions
 * without asking whether they are legal, and TakeOne draws among them until the engine accepts one
 * or the player passes. Choices and dice come from two generators with the same seed, so a seed
 * identifies a match.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using VeskaTcg.Engine.Turns;
using VeskaTcg.Tests.Engine.Cards;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>A whole match of two players who choose at random among everything that they may do.</summary>
sealed class RandomMatch
{
    readonly CardEffectRegistry registry;
    readonly TurnEngine turns;
    readonly Random chance;
    /// <summary>
    /// One list serves all decisions; Act empties and refills it each time.
    /// </summary>
    readonly List<IGameAction> open = [];

    public RandomMatch(CardEffectRegistry registry, int seed, MatchDeck? ana = null, MatchDeck? ben = null)
    {
        this.registry = registry;
        turns = new TurnEngine(registry);
        chance = new Random(seed);
        State = new GameState { Player1 = new() { Name = "Ana" }, Player2 = new() { Name = "Ben" }, Rng = new DiceRandom(seed) };
        SetUp(ana ?? MatchDeck.Practice, ben ?? MatchDeck.Practice);
    }

    public GameState State { get; }

    /// <summary>How often a player chose what to do, passing included.</summary>
    public int Decisions { get; private set; }

    public void Play()
    {
        while (!State.IsOver) PlayTurn();
    }

    public void PlayTurn()
    {
        // The first turn of the match has neither a reset nor a performance phase.
        var first = State.TurnNumber == 1;
        if (!first) turns.RunResetPhase(State);
        // Any step may decide the match, so each phase asks first; Act asks by itself.
        if (!State.IsOver) turns.RunDrawPhase(State);
        if (!State.IsOver) turns.RunCheerPhase(State);
        if (!State.IsOver) turns.RunMainPhase(State);
        Act(MainActions);
        if (!first && !State.IsOver) turns.RunPerformancePhase(State);
        if (!first) Act(PerformanceActions);
        if (!State.IsOver) turns.RunEndPhase(State);
    }

    void SetUp(params MatchDeck[] decks)
    {
        var setup = new GameSetup(State);
        Player[] players = [State.Player1, State.Player2];
        foreach (var (player, deck) in players.Zip(decks))
            if (setup.SubmitDeck(player, deck.Oshi, deck.Main, deck.Cheers, deck.Catalogue) is { } problem) throw new ArgumentException(problem);
        // Both players answer the mulligan before anybody places a member, because the hands must
        // be final by then.
        foreach (var player in players) setup.SubmitMulligan(player, chance.Next(2) == 0);
        foreach (var player in players)
        {
            var debuts = player.Hand.Cards.FindAll(card => card.Definition.BloomLevel == BloomLevel.Debut).ConvertAll(card => card.InstanceId);
            // Relies on a debut in each hand; without one the index would throw. Of four debuts,
            // the first is passed alone and the other three as the rest.
            setup.SubmitInitialPlacement(player, debuts[0], debuts.Skip(1).Take(5).ToArray());
        }
    }

    void Act(Func<Player, IEnumerable<IGameAction>> actions)
    {
        while (!State.IsOver)
        {
            // Counted before the draw, so that passing counts as well.
            Decisions++;
            open.Clear();
            // The candidates are collected in full before one is executed, since the iterators
            // walk through hand and stage, which an action changes. After each action they are
            // listed anew.
            open.AddRange(actions(State.TurnPlayer));
            if (!TakeOne()) return;
        }
    }

    /// <summary>Draws until something is legal: every legal action, and passing, is then equally likely.</summary>
    bool TakeOne()
    {
        while (true)
        {
            // With three candidates the draw is 0 to 3, and 3 means passing. Once all are refused,
            // only 0 can be drawn, which equals the count and ends the loop.
            var choice = chance.Next(open.Count + 1);
            if (choice == open.Count) return false;
            if (turns.PlayTiming.TryExecute(State, open[choice])) return true;
            open.RemoveAt(choice);
        }
    }

    /// <summary>
    /// Offers more than the rules allow, such as every bloom on every member, and leaves the
    /// refusal to the engine.
    /// </summary>
    IEnumerable<IGameAction> MainActions(Player player)
    {
        var members = player.Stage.All().ToList();
        foreach (var card in player.Hand.Cards)
        {
            if (card.Definition.CardType == CardType.Veskamem)
            {
                yield return new PlayVeskamemAction { Actor = player, Card = card };
                foreach (var member in members) yield return new BloomAction { Actor = player, Target = member, BloomCard = card };
                continue;
            }
            // A support with an activated ability is played for that; any other is offered once
            // for each member it could be attached to.
            var ability = registry.AbilitiesOf(card, State).OfType<IActivatedAbility>().FirstOrDefault();
            if (ability is not null) yield return new PlaySupportAction { Actor = player, Card = card, Ability = ability };
            else foreach (var member in members) yield return new PlaySupportAction { Actor = player, Card = card, AttachTarget = member };
        }
        foreach (var member in player.Stage.Back)
        {
            yield return new CollabAction { Actor = player, Target = member };
            // Offers the first card attached to the center as payment, or nothing if there is no
            // center or nothing is attached.
            yield return new BatonPassAction { Actor = player, BackTarget = member, CheersToArchive = player.Stage.Center?.Attached.Take(1).ToArray() ?? [], Registry = registry };
        }
        // An ability is offered only with a printed skill that it meets, because the action needs
        // both.
        foreach (var ability in registry.AbilitiesOf(player.Oshi, State).OfType<IActivatedAbility>())
            foreach (var skill in player.Oshi.Definition.Skills.Where(printed => Pairing.Meet(printed.Name!, ability)))
                yield return new OshiSkillAction { Actor = player, Ability = ability, SkillText = skill };
        foreach (var card in members.SelectMany(member => member.Attached.Prepend(member.TopCard)).Concat(player.Archive.Cards))
            foreach (var ability in registry.AbilitiesOf(card, State))
                if (ability is IActivatedAbility activated) yield return new ActivateStageAbilityAction { Actor = player, Ability = activated };
    }

    IEnumerable<IGameAction> PerformanceActions(Player player)
    {
        // Either place may be empty. Every art is offered against every opposing member, whether
        // or not its cost is paid.
        foreach (var attacker in new[] { player.Stage.Center, player.Stage.Collab })
        {
            if (attacker is null) continue;
            foreach (var art in attacker.TopDefinition.Arts)
                foreach (var target in State.Opponent(player).Stage.All())
                    yield return new PlayArtsAction { Actor = player, Attacker = attacker, Target = target, Art = art, Registry = registry };
        }
    }
}
