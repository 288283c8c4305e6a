using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>A match set up for one card: your main step in turn 5, with whatever a play costs at hand.</summary>
/// <remarks>
/// Cards are named by number; a name that is no card number makes a plain member of that name, who does nothing and endures 1000 damage.
/// Every deck holds ten plain cards, every cheer deck five red cheers, and veska Power five cards.
/// </remarks>
sealed class Board
{
    readonly CardEffectRegistry registry = Catalogue.Effects();
    readonly PlayTimingEngine plays;

    Board()
    {
        plays = new(new CheckTimingEngine(registry));
        State = new() { Player1 = Side("You"), Player2 = Side("Rival"), TurnNumber = 5, CurrentPhase = Phase.Main, Rng = new DiceRandom(1) };
    }

    public GameState State { get; }
    public Player You => State.Player1;
    public Player Rival => State.Player2;
    public VeskamemStack Center => You.Stage.Center!;
    public VeskamemStack RivalCenter => Rival.Stage.Center!;

    /// <summary>What was asked, when <see cref="Answering"/> was called.</summary>
    public IReadOnlyList<string> Questions { get; private set; } = [];

    public static Board With(string center = "Mia", string? collab = null, string[]? back = null, string? oshi = null, string[]? hand = null) =>
        new Board().Place(player => player.You, center, collab, back, oshi, hand);

    public Board Against(string center = "Eva", string? collab = null, string[]? back = null, string? oshi = null, string[]? hand = null) =>
        Place(board => board.Rival, center, collab, back, oshi, hand);

    public Board WithArchive(params string[] cards) => Fill(You.Archive, cards);

    public Board WithArchivedCheers(params CardColor[] colors)
    {
        foreach (var color in colors) You.Archive.Put(You.Owns(Duel.Cheer(color)));
        return this;
    }

    /// <summary>On top of the deck, the last one highest.</summary>
    public Board WithDeck(params string[] cards) => Fill(You.Deck, cards);

    /// <summary>Attached to your center, or to the member that bears the name or number.</summary>
    public Board WithAttached(string card, string? to = null)
    {
        Member(You, to).Attached.Add(Make(You, card));
        return this;
    }

    public Board WithCheers(params CardColor[] colors)
    {
        Center.Cheers(colors);
        return this;
    }

    /// <summary>The next dice of the match, as long as nothing is shuffled before them.</summary>
    public Board Rolling(params int[] dice)
    {
        var seed = 0;
        while (!Rolls(new SubtractiveRandom(seed), dice)) seed++;
        State.Rng = new DiceRandom(seed);
        return this;
    }

    /// <summary>Your turn of this number in a match that the rival began.</summary>
    public Board InTurn(int number)
    {
        (State.TurnNumber, State.FirstPlayerIndex) = (number, 1);
        return this;
    }

    /// <summary>The rival's center, or the member named, has this much HP left.</summary>
    public Board Weakened(int hp, string? member = null)
    {
        var target = Member(Rival, member);
        target.DamageTaken = target.TopDefinition.Hp!.Value - hp;
        return this;
    }

    /// <summary>Your answers in the order of the questions: true or false, a number, or the name or number of a card or member; "" declines.</summary>
    public Board Answering(params object[] answers)
    {
        var table = new CardAnswers(answers);
        Questions = table.Questions;
        return this;
    }

    /// <summary>The center, or the collab when only she knows the art, performs it; its cheers are at hand.</summary>
    public Board Perform(string art, string? target = null)
    {
        var attacker = new[] { You.Stage.Center, You.Stage.Collab }.First(member => member is not null && Find(member) is not null)!;
        var printed = Find(attacker)!;
        attacker.Cheers([.. printed.CostSymbols]);
        State.CurrentPhase = Phase.Performance;
        var goal = Member(Rival, target);
        var before = goal.DamageTaken;
        var action = new PlayArtsAction { Actor = You, Attacker = attacker, Art = printed, Target = goal, Registry = registry };
        var shown = action.KnownDamage(State, goal);
        var struck = KnownDamageTests.Struck(() => Do(action));
        if (!KnownDamageTests.DecidedInStriking.Contains(attacker.TopDefinition.CardNumber!)) Assert.Equal(shown, struck);
        Added = goal.DamageTaken - before - (printed.Damage ?? 0);
        return this;

        CardArtText? Find(VeskamemStack member) => member.TopDefinition.Arts.FirstOrDefault(known => EffectiveStats.SameArt(known.Name, art));
    }

    /// <summary>What the last art dealt beyond what is printed.</summary>
    public int Added { get; private set; }

    public void ShouldAddDamage(int bonus) => Assert.Equal(bonus, Added);

    /// <summary>Plays a support from the hand; a tool, mascot or fan goes to your center or to the member named.</summary>
    public Board Play(string support, string? on = null)
    {
        var card = You.Holds(Catalogue.Card(support));
        var action = new PlaySupportAction { Actor = You, Card = card, Ability = Abilities(card).OfType<IActivatedAbility>().FirstOrDefault() };
        if (action.IsAttachable) action.AttachTarget = Member(You, on);
        return Do(action);
    }

    /// <summary>Uses a skill of your oshi, by its printed name.</summary>
    public Board Use(string skill) => Do(OshiSkill(skill));

    public bool CanUse(string skill) => OshiSkill(skill).CanExecute(State);

    public bool CanHelp(string skill) => OshiSkill(skill).Ability.CanHelp(State);

    /// <summary>Uses an ability of a member on your stage or of what is attached to her.</summary>
    public Board UseOnStage(string card)
    {
        var source = You.Stage.All().SelectMany(member => member.Attached.Prepend(member.TopCard)).First(other => Is(other, card));
        return Do(new ActivateStageAbilityAction { Actor = You, Ability = Abilities(source).OfType<IActivatedAbility>().First() });
    }

    /// <summary>Uses an ability that a member has in your archive.</summary>
    public Board UseFromArchive(string card)
    {
        var source = You.Archive.Cards.First(other => Is(other, card));
        return Do(new ActivateStageAbilityAction { Actor = You, Ability = Abilities(source).OfType<IActivatedAbility>().First() });
    }

    public Board Collab(string member) => Do(new CollabAction { Actor = You, Target = Member(You, member) });

    /// <summary>Blooms your center, or the member named, with a card from your hand.</summary>
    public Board Bloom(string card, string? member = null) =>
        Do(new BloomAction { Actor = You, Target = Member(You, member), BloomCard = You.Holds(Catalogue.Card(card)) });

    /// <summary>A member of yours, or your center, is dealt damage by the rival's center in the rival's turn.</summary>
    public Board Suffer(int damage, string? member = null, bool special = false)
    {
        State.TurnPlayerIndex = 1;
        var hit = CombatEngine.DealDamage(State, registry, Member(You, member), damage, RivalCenter, "Song", special);
        new CheckTimingEngine(registry).Run(State, [hit]);
        return this;
    }

    /// <summary>Something happens that no play brings about, such as the start of a phase; it is yours unless the event says whose.</summary>
    public Board Happens(GameEvent evt)
    {
        evt.ActingPlayer ??= You;
        new CheckTimingEngine(registry).Run(State, [evt]);
        return this;
    }

    /// <summary>Several things happen before any ability answers the first.</summary>
    public Board HappenTogether(params GameEvent[] events)
    {
        new CheckTimingEngine(registry).Run(State, events);
        return this;
    }

    /// <summary>Your center leaves for the first back member, and pays with her first cheers.</summary>
    public Board BatonPass() => Do(new BatonPassAction
    {
        Actor = You,
        BackTarget = You.Stage.Back[0],
        CheersToArchive = [.. Center.Attached.Where(Effects.IsCheer).Take(BatonPassAction.CostFor(Center, State, registry).Count)],
        Registry = registry,
    });

    /// <summary>Something happens on the other side.</summary>
    public Board RivalHappens(GameEvent evt)
    {
        evt.ActingPlayer = Rival;
        new CheckTimingEngine(registry).Run(State, [evt]);
        return this;
    }

    /// <summary>The damage that an art of this member deals beyond what is printed.</summary>
    public int ArtsBonus(string? member = null, string? art = null) => EffectiveStats.GetArtsDamageBonus(Member(You, member), State, registry, artName: art);

    /// <summary>What an art of your center, or of the member named, costs now.</summary>
    public IReadOnlyList<CardColor> CostOf(string art, string? member = null)
    {
        var performer = Member(You, member);
        return ArtsCost.Effective(
            performer, performer.TopDefinition.Arts.First(printed => EffectiveStats.SameArt(printed.Name, art)).CostSymbols, State, registry, art);
    }

    public int Hp(string? member = null) => EffectiveStats.GetEffectiveHp(Member(You, member), State, registry);

    OshiSkillAction OshiSkill(string skill) => new()
    {
        Actor = You,
        SkillText = You.Oshi.Definition.Skills.Single(printed => printed.Name == skill),
        Ability = Abilities(You.Oshi).OfType<IActivatedAbility>().Single(ability => Pairing.Meet(skill, ability)),
    };

    Board Do(IGameAction action)
    {
        Assert.True(plays.TryExecute(State, action), $"{action.GetType().Name} is not allowed here.");
        return this;
    }

    IEnumerable<IAbility> Abilities(CardInstance card) => registry.AbilitiesOf(card, State);

    Board Place(Func<Board, Player> side, string center, string? collab, string[]? back, string? oshi, string[]? hand)
    {
        var player = side(this);
        player.Stage.Center = new(Make(player, center));
        player.Stage.Collab = collab is null ? null : new(Make(player, collab));
        foreach (var member in back ?? []) player.Stage.Back.Add(new(Make(player, member)));
        if (oshi is not null) player.Oshi = Make(player, oshi);
        return Fill(player.Hand, hand ?? []);
    }

    Board Fill(Zone<CardInstance> zone, string[] cards)
    {
        var owner = zone == Rival.Hand ? Rival : You;
        foreach (var card in cards) zone.PlaceOnTop(Make(owner, card));
        return this;
    }

    static VeskamemStack Member(Player player, string? name) =>
        name is null ? player.Stage.Center! : player.Stage.All().First(member => Is(member.TopCard, name));

    internal static bool Is(CardInstance card, string name) => card.Definition.CardNumber == name || CardNames.Is(card, name);

    static CardInstance Make(Player owner, string name) =>
        owner.Owns(Catalogue.Cards.GetValueOrDefault(name) ?? (name.StartsWith('q') && name.Contains('-') ? Catalogue.Card(name) : Duel.Member(name, hp: 1000)));

    static Player Side(string name)
    {
        var player = new Player { Name = name };
        player.Oshi = player.Owns(new() { CardNumber = "plain oshi", Name = "Oshi" });
        player.Stage.Center = new(Make(player, "Eva"));
        for (var i = 0; i < 10; i++) player.Deck.Put(Make(player, "Plain"));
        for (var i = 0; i < 5; i++)
        {
            player.CheerDeck.Put(player.Owns(Duel.Cheer(CardColor.Red)));
            player.VeskaPower.Put(Make(player, "Plain"));
            player.Life.Put(player.Owns(Duel.Cheer(CardColor.Red)));
        }
        return player;
    }

    static bool Rolls(SubtractiveRandom rng, int[] dice) => dice.All(die => rng.Next(1, 7) == die);
}
