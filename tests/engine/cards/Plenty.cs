using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>A table for one ability where whatever it asks for is at hand: friends of every name and tag, and every card of the game in the deck.</summary>
/// <remarks>The player declines whatever may be declined, or else takes all there is.</remarks>
sealed class Plenty : IChoiceSource, IVeskamemChoiceSource
{
    /// <summary>Between them these tables meet the conditions of nearly every card.</summary>
    public const int Tables = 4;

    static readonly CardColor[] Colors = [CardColor.White, CardColor.Green, CardColor.Red, CardColor.Blue, CardColor.Purple, CardColor.Yellow];
    static readonly BloomLevel[] Levels = [BloomLevel.Debut, BloomLevel.First, BloomLevel.Second, BloomLevel.Spot];
    static readonly SupportSubtype[] Kinds = [SupportSubtype.Event, SupportSubtype.Tool, SupportSubtype.Staff, SupportSubtype.Mascot];
    static readonly IReadOnlyList<string> EveryTag = [.. Catalogue.Cards.Values.SelectMany(card => card.Tags).Distinct()];
    static readonly string EveryName = string.Concat(Catalogue.Cards.Values.Select(card => card.Name).Distinct().Select(name => $"regarded as 〈{name}〉 "));

    readonly CardEffectRegistry registry;
    readonly bool declines;
    readonly List<CardInstance> archived;

    public Plenty(CardEffectRegistry registry, int table, bool declines)
    {
        (this.registry, this.declines) = (registry, declines);
        State = new()
        {
            Player1 = Side("You"),
            Player2 = Side("Rival"),
            FirstPlayerIndex = 1,
            TurnNumber = table % 2 == 0 ? 2 : 6,
            CurrentPhase = Phase.Main,
            Rng = new Always(table < 2 ? 1 : 6),
        };
        foreach (var card in Catalogue.Cards.Values.Where(card => card.CardType is CardType.Veskamem or CardType.Support)) You.Deck.Put(You.Owns(card));
        foreach (var card in new[] { Anything(Kinds[table]), Anybody(Levels[table]), Anything(Kinds[(table + 2) % Kinds.Length]) }) You.Deck.Put(You.Owns(card));
        You.Life.Cards.RemoveRange(0, 3);
        archived = [.. You.Archive.Cards, .. Rival.Archive.Cards];
        CardChoice.Source = this;
        VeskamemChoice.Source = this;
    }

    public GameState State { get; }
    public Player You => State.Player1;
    public Player Rival => State.Player2;

    /// <summary>How often the player was asked for cards, for a member, and for anything that she may decline.</summary>
    public int CardQuestions { get; private set; }
    public int MemberQuestions { get; private set; }
    public int Offers { get; private set; }

    public bool HasTakenFromArchive => archived.Any(card => !card.Owner.Archive.Cards.Contains(card));

    /// <summary>Among several members the next choice is another than usual.</summary>
    public bool ChoosesAnother { get; set; }

    public bool IsInteractive => true;

    VeskamemStack Center => You.Stage.Center!;
    VeskamemStack RivalCenter => Rival.Stage.Center!;

    /// <summary>What the card can do where it belongs, which it now lies or stands in.</summary>
    public IReadOnlyList<IAbility> Abilities(CardDefinition printed)
    {
        var card = You.Owns(printed);
        if (printed.CardType == CardType.OshiVeskamem) You.Oshi = card;
        else if (printed.CardType == CardType.Veskamem) Center.Cards.Add(card);
        else if (printed.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan) Center.Attached.Add(card);
        else You.Hand.Put(card);
        return [.. registry.AbilitiesOf(card, State)];
    }

    public void Use(IAbility ability)
    {
        var previous = AbilityContext.Enter(ability.Source, State, AbilityNames.Of(ability));
        try
        {
            if (ability is IActivatedAbility used)
            {
                used.PayCost(State);
                used.Resolve(State);
            }
            else if (ability is IArtsEffect art)
            {
                art.ModifyDamage(State, RivalCenter, 0);
                art.ResolveSideEffects(State, Center, RivalCenter, targetDowned: true);
            }
            else if (ability is IAutomaticAbility answer && Happenings().Any(evt => answer.IsTriggeredBy(evt, State)))
                answer.Resolve(State);
        }
        finally { AbilityContext.Exit(previous); }
    }

    /// <summary>Everything that an ability may answer.</summary>
    IEnumerable<GameEvent> Happenings() =>
        from type in Enum.GetValues<GameEventType>()
        from actor in new[] { You, Rival }
        from member in new[] { Center, RivalCenter, You.Stage.Back[0] }
        from phase in new[] { Phase.Performance, Phase.End }
        select new GameEvent
        {
            Type = type,
            ActingPlayer = actor,
            Veskamem = member,
            Source = member == Center ? RivalCenter : Center,
            Phase = phase,
            Amount = 3,
            WasCenter = true,
            FromStage = true,
            Card = member.Attached[0],
            MovedCards = [member.Attached[0]],
            ArchivedCheers = [.. member.Attached.Where(Effects.IsCheer)],
        };

    public CardInstance? PickOne(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason)
    {
        CardQuestions++;
        return candidates[^1];
    }

    public IReadOnlyList<CardInstance>? PickMany(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max, Func<IReadOnlyList<CardInstance>, bool>? accept, string reason)
    {
        CardQuestions++;
        if (min == 0 && max > 0) Offers++;
        return accept is not null && !declines ? null : [.. candidates.TakeLast(declines ? min : max)];
    }

    public bool? Confirm(CardInstance? source, string question)
    {
        Offers++;
        return !declines;
    }

    /// <summary>Random, for two players who always show the same sign never get anywhere.</summary>
    public int? PickNumber(CardInstance? source, int min, int max, string question) => State.Rng.Next(min, max + 1);

    public VeskamemStack? PickOne(IReadOnlyList<VeskamemStack> candidates, string reason)
    {
        MemberQuestions++;
        var another = ChoosesAnother && candidates.Count > 1;
        if (another) ChoosesAnother = false;
        return declines ? null : candidates[another ? 0 : ^1];
    }

    static Player Side(string name)
    {
        var player = new Player { Name = name };
        player.Oshi = player.Owns(Anybody(BloomLevel.Debut));
        player.Stage.Center = Friend(player, BloomLevel.Second);
        player.Stage.Collab = Friend(player, BloomLevel.First);
        player.Stage.Back.AddRange([Friend(player, BloomLevel.Debut), Friend(player, BloomLevel.First)]);
        foreach (var card in Levels.Select(Anybody).Concat(Enum.GetValues<SupportSubtype>().Select(Anything)))
            foreach (var pile in new[] { player.Hand, player.VeskaPower, player.Archive, player.Archive }) pile.Put(player.Owns(card));
        foreach (var pile in new[] { player.CheerDeck, player.CheerDeck, player.Archive, player.Life })
            foreach (var color in Colors) pile.Put(player.Owns(Duel.Cheer(color)));
        return player;
    }

    static VeskamemStack Friend(Player player, BloomLevel level)
    {
        var member = new VeskamemStack(player.Owns(Anybody(level)));
        member.Cards.Insert(0, player.Owns(Anybody(BloomLevel.Debut)));
        member.Cheers(Colors);
        return member;
    }

    static CardDefinition Anybody(BloomLevel level) => new()
    {
        CardType = CardType.Veskamem,
        CardNumber = $"any {level}",
        Name = "Anybody",
        Hp = 1000,
        BloomLevel = level,
        Color = CardColor.Blue,
        Tags = EveryTag,
        AbilityText = EveryName,
    };

    static CardDefinition Anything(SupportSubtype kind) => new()
    {
        CardType = CardType.Support,
        CardNumber = $"any {kind}",
        Name = "Any PC",
        SupportSubtype = kind,
        IsLimited = true,
        Tags = EveryTag,
        AbilityText = EveryName,
    };

    sealed class Always(int die) : SubtractiveRandom(1)
    {
        public override int Next(int min, int max) => (min, max) == (1, 7) ? die : base.Next(min, max);
    }
}
