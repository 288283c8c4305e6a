using VeskaTcg.Engine.Core;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client.Game;

public sealed class OpponentAiTests
{
    const string Debut = "qSD01-003";       // Celvanti Fastrova, 80 HP; 30 for a white
    const string First = "qSD01-005";       // 150 HP; 30 for a white, 70 for a white and two more
    const string Second = "qSD01-007";      // 180 HP; 90 for a white and two more
    const string OshiWhoDraws = "qBP06-004";
    const string DebutOfSearcher = "qBP05-058";
    const string FirstWhoSearches = "qBP05-060";
    const string WhiteCheer = "qY01-001";
    const string GreenCheer = "qY02-001";

    readonly MatchTable table = new();
    readonly EffectRuntime effects = new();

    Player Computer => table.Rival;
    Player Person => table.Local;

    [Theory]
    [InlineData(30)]
    [InlineData(70)]
    [InlineData(100)]  // 70 and 30 together
    public void It_never_leaves_the_last_life_card_untaken(int remaining)
    {
        Center(Computer, First, 3);
        Collab(Computer, Debut, 1);
        Center(Person, Second, 0);
        Person.Stage.Collab = Member(Person, First, 0);
        Person.Stage.Collab.DamageTaken = 150 - remaining;
        Person.Stage.Back.Add(MatchTable.NewMember(Person));
        Person.Life.Cards.RemoveRange(1, 4);

        while (Plan() is { } move)
        {
            move.Target.DamageTaken += move.Expected;
            move.Attacker.PerformedArtsThisPerformancePhase = true;
        }
        Assert.True(Person.Stage.Collab.IsDowned);
    }

    [Fact]
    public void Of_two_arts_that_down_the_same_member_it_takes_the_cheaper()
    {
        Center(Computer, First, 3);
        Center(Person, Debut, 0).DamageTaken = 50;
        Person.Stage.Back.Add(MatchTable.NewMember(Person));
        Assert.Equal(30, Plan()!.Art.Damage);
        Person.Stage.Center!.DamageTaken = 40;
        Assert.Equal(70, Plan()!.Art.Damage);
    }

    [Fact]
    public void It_plans_no_attack_that_cannot_be()
    {
        var attacker = Center(Computer, Debut, 1);
        Assert.Null(OpponentAi.PlanCombat(Computer, Person, true, table.State, effects.Registry, null));
        var only = Plan()!;
        Assert.Null(Plan(OpponentAi.AttackKey(only)));
        Person.Stage.Center!.TopCard.FaceUp = false;
        Assert.Null(Plan());
        Person.Stage.Center.TopCard.FaceUp = true;
        attacker.Attached.Clear();
        Assert.Null(Plan());
        Assert.Contains(attacker.TopDefinition.Name!, OpponentAi.WhyNoAttack(Computer, Person, table.State, effects.Registry));
        // Two who fail for one reason share it.
        Collab(Computer, Debut, 0);
        Assert.Equal($"{attacker.TopDefinition.Name}: {Loc.T("ai.cannot_pay")}", OpponentAi.WhyNoAttack(Computer, Person, table.State, effects.Registry));
    }

    [Fact]
    public void A_protection_from_the_first_hit_counts_once()
    {
        Center(Computer, Debut, 1);
        Collab(Computer, Debut, 1);
        var target = Center(Person, First, 0);
        (target.DamageReductionTurn, target.DamageReductionNextTurnFirstArts) = (table.State.TurnNumber, 20);
        var projection = new OpponentAi.CombatProjection(Computer, [.. Computer.Stage.All()], Person, [target], table.State);
        Assert.Equal([0, 0, 20], projection.OneShotReduction);
        var art = VeskaTCG.Data.ArtsData.For(Computer.Stage.Center!.TopDefinition)[0];
        projection.Add(new() { Attacker = Computer.Stage.Center, Art = art, Target = target, Expected = 30 }, 0, ours: true);
        projection.Add(new() { Attacker = Computer.Stage.Collab!, Art = art, Target = target, Expected = 30 }, 1, ours: true);
        // 10 from the first hit, 30 from the second.
        Assert.Equal(40, projection.Try(projection.Options[0], 1), 3);
    }

    [Fact]
    public void A_cheer_goes_where_it_makes_the_hardest_art_possible()
    {
        Center(Computer, Debut, 1);
        var back = MatchTable.NewMember(Computer, First);
        Computer.Stage.Back.Add(back);
        Attach(back, WhiteCheer, 2);
        Assert.Same(back, Target(WhiteCheer));
        Computer.Stage.Center!.Attached.Clear();
        Assert.Same(Computer.Stage.Center, Target(WhiteCheer));
        // Nobody has a use for it: the center takes it.
        Attach(Computer.Stage.Center, WhiteCheer, 3);
        Attach(back, WhiteCheer, 3);
        Assert.Same(Computer.Stage.Center, Target(GreenCheer));

        VeskamemStack? Target(string cheer) => OpponentAi.CheerTarget(Computer, MatchTable.Card(cheer, Computer), table.State, effects.Registry);
    }

    [Theory]
    [InlineData(Debut, First, 1, 0, true)]
    [InlineData(First, Second, 3, 0, true)]
    [InlineData(Second, Second, 0, 0, true)]
    [InlineData(First, Second, 1, 0, false)]   // 30 now, nothing after: she stays
    [InlineData(First, Second, 1, 110, true)]  // until she is in danger
    public void It_blooms_when_that_loses_no_attack(string from, string to, int cheers, int damage, bool blooms)
    {
        var center = Center(Computer, from, cheers);
        center.DamageTaken = damage;
        Computer.Hand.PlaceOnTop(MatchTable.Card(to, Computer));
        Assert.Equal(blooms, OpponentAi.NextBloom(Computer, isPlayerFirstTurn: false) is { } move && move.Target == center);
        Assert.Null(OpponentAi.NextBloom(Computer, isPlayerFirstTurn: true));
    }

    [Theory]
    [InlineData(21, true)]
    [InlineData(20, false)]
    public void It_spares_a_deck_that_runs_low(int deck, bool spends)
    {
        while (Computer.Deck.Count < deck) Computer.Deck.PlaceOnTop(MatchTable.Card(Debut, Computer));
        Computer.Oshi = MatchTable.Card(OshiWhoDraws, Computer);
        Computer.VeskaPower.PlaceOnTop(MatchTable.Card(Debut, Computer));
        Computer.Stage.Back.Add(MatchTable.NewMember(Computer, DebutOfSearcher));
        Computer.Hand.PlaceOnTop(MatchTable.Card(FirstWhoSearches, Computer));
        Assert.Equal(spends, OpponentAi.NextOshiSkill(Computer, Person, null, [], preparationOnly: true) is not null);
        Assert.Equal(spends, OpponentAi.NextBloom(Computer, isPlayerFirstTurn: false) is not null);
        Assert.Equal(spends, OpponentAi.NextCollab(Computer, table.State, effects.Registry) is not null);
        foreach (var support in new[] { "qSD01-016", "qBP01-104", "qSD01-018" })  // draws, searches, looks at the top
        {
            var card = MatchTable.Card(support, Computer);
            Computer.Hand.PlaceOnTop(card);
            Assert.Equal(spends, OpponentAi.NextSupport(Computer, false, held => held == card, null) is not null);
        }
    }

    [Theory]
    [InlineData("qBP07-092", 1, true)]   // 3 back from the archive, 2 drawn
    [InlineData("qBP08-090", 1, true)]
    [InlineData("qSD01-017", 6, true)]   // the hand for 5 new cards
    [InlineData("qSD01-017", 5, false)]
    [InlineData("qEB01-032", 1, false)]  // 1 back, 3 drawn
    public void It_plays_what_puts_back_as_many_cards_as_it_takes(string support, int hand, bool plays)
    {
        while (Computer.Deck.Count < 20) Computer.Deck.PlaceOnTop(MatchTable.Card(Debut, Computer));
        while (Computer.Hand.Count < hand) Computer.Hand.PlaceOnTop(MatchTable.Card(support, Computer));
        Assert.Equal(plays, OpponentAi.NextSupport(Computer, false, null, null) is not null);
    }

    [Fact]
    public void It_blooms_what_refills_its_deck()
    {
        Computer.Stage.Back.Add(MatchTable.NewMember(Computer, "qEB01-020"));
        Computer.Hand.PlaceOnTop(MatchTable.Card("qEB01-023", Computer));
        Assert.NotNull(OpponentAi.NextBloom(Computer, isPlayerFirstTurn: false));
    }

    [Fact]
    public void It_passes_the_baton_only_to_a_harder_hitter()
    {
        var center = Center(Computer, Debut, 1);
        var back = MatchTable.NewMember(Computer, First);
        Computer.Stage.Back.Add(back);
        Attach(back, WhiteCheer, 1);
        Assert.Null(OpponentAi.NextBatonPass(Computer, table.State, effects.Registry));
        Attach(back, WhiteCheer, 2);
        Assert.Same(back, OpponentAi.NextBatonPass(Computer, table.State, effects.Registry));
        Assert.Same(back, OpponentAi.NextCollab(Computer, table.State, effects.Registry));
        center.Resting = true;
        Assert.Null(OpponentAi.NextBatonPass(Computer, table.State, effects.Registry));
    }

    [Theory]
    [InlineData("hand", "archive", false, 1)]  // gives up what is worth least
    [InlineData("deck", "hand", false, 0)]     // takes what is worth most
    [InlineData("deck", "hand", true, 0)]      // looks at nothing that it may not see
    [InlineData("archive", "deck", false, 0)]  // no matter
    public void It_answers_by_where_the_card_goes(string from, string to, bool hidden, int choice)
    {
        var owner = hidden ? Person : Computer;
        Center(Computer, Debut, 0);
        List<CardInstance> cards = [MatchTable.Card(First, owner), MatchTable.Card(GreenCheer, owner)];
        if (hidden) cards.Reverse();
        owner.Hand.Cards.AddRange(cards);
        var request = new PlayerChoiceSource.Request { Candidates = cards, Details = new() { Origin = from, Destination = to } };
        Assert.Same(cards[choice], OpponentAi.ChooseCard(Computer, request));
    }

    [Fact]
    public void Damage_goes_to_the_weakest_and_a_cure_to_the_most_hurt()
    {
        var (strong, weak) = (MatchTable.NewMember(Person, Second), MatchTable.NewMember(Person, Debut));
        Assert.Same(weak, Choose("Elige un veskamem del oponente: 20 de daño", strong, weak));
        var (hurt, whole) = (MatchTable.NewMember(Computer, First), MatchTable.NewMember(Computer, First));
        hurt.DamageTaken = 50;
        Assert.Same(hurt, Choose("Elige a quién curar", whole, hurt));
        weak.TopCard.FaceUp = false;
        Assert.Same(strong, Choose("Elige un veskamem del oponente: 20 de daño", strong, weak));

        VeskamemStack? Choose(string reason, params VeskamemStack[] candidates) =>
            OpponentAi.ChooseVeskamem(Computer, candidates, reason, table.State, effects.Registry);
    }

    OpponentAi.AttackMove? Plan(params string[] excluded) =>
        OpponentAi.PlanCombat(Computer, Person, false, table.State, effects.Registry, excluded.ToHashSet());

    static VeskamemStack Center(Player player, string number, int cheers) => player.Stage.Center = Member(player, number, cheers);

    static VeskamemStack Collab(Player player, string number, int cheers) => player.Stage.Collab = Member(player, number, cheers);

    static VeskamemStack Member(Player player, string number, int cheers)
    {
        var member = MatchTable.NewMember(player, number);
        Attach(member, WhiteCheer, cheers);
        return member;
    }

    static void Attach(VeskamemStack member, string cheer, int count)
    {
        for (var i = 0; i < count; i++) member.Attached.Add(MatchTable.Card(cheer, member.TopCard.Owner));
    }
}
