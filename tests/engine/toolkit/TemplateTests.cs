using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class TemplateTests : EngineTest
{
    readonly Duel duel = new();

    Player Ana => duel.Ana;
    VeskamemStack Center => Ana.Stage.Center!;
    GameState State => duel.State;

    [Fact]
    public void A_bloom_effect_belongs_to_the_card_on_top()
    {
        var effect = new BloomDraw(Center.TopCard, 1);
        var bloomed = new GameEvent { Type = GameEventType.VeskamemBloomed, ActingPlayer = Ana, Veskamem = Center };

        Assert.True(effect.IsTriggeredBy(bloomed, State));
        Center.Bloom(Ana.Owns(Duel.Member()));
        Assert.False(effect.IsTriggeredBy(bloomed, State));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0)]
    public void A_collab_hits_back_members_and_asks_only_when_there_are_more(int members, int questions)
    {
        for (var i = 0; i < members; i++) duel.Ben.Adds(Duel.Member());
        var answers = new Answers();

        new CollabSpecialDamageToBack(Center.TopCard, 10, members == 1 ? 1 : 2).Resolve(State);

        Assert.All(duel.Ben.Stage.Back, member => Assert.Equal(10, member.DamageTaken));
        Assert.Empty(answers.Questions.Skip(questions));
    }

    [Fact]
    public void A_collab_restores_HP_in_its_players_name()
    {
        Center.DamageTaken = 30;

        new CollabRestoreHp(Center.TopCard, 50).Resolve(State);

        var evt = Assert.Single(State.QueuedEvents);
        Assert.Equal((0, Ana, Center.TopCard), (Center.DamageTaken, evt.ActingPlayer, evt.Card));
    }

    [Fact]
    public void An_even_die_searches_a_fan()
    {
        Ana.Deck.Put(Ana.Owns(Duel.Support(SupportSubtype.Fan, "Fan")));
        Ana.Deck.Put(Ana.Owns(Duel.Support()));
        var effect = new CollabEvenDieSearchFan(Center.TopCard);

        // Seed 12345 rolls 1, 1, 5 and then 4.
        for (var roll = 0; roll < 3; roll++) effect.Resolve(State);
        Assert.Empty(Ana.Hand.Cards);
        effect.Resolve(State);

        Assert.Equal("Fan", Assert.Single(Ana.Hand.Cards).Definition.Name);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 30)]
    public void An_attached_card_may_protect_its_member(bool inBack, int damage)
    {
        var member = inBack ? Ana.Adds(Duel.Member()) : Center;
        var mascot = member.Attach(Duel.Support(SupportSubtype.Mascot));
        ScriptedCard.Write(mascot, new BackShield(mascot, member));

        CombatEngine.DealDamage(State, duel.Registry, member, 30, duel.Ben.Stage.Center, "Song", isSpecial: false);
        CombatEngine.DealDamage(State, duel.Registry, duel.Ben.Stage.Center!, 30, member, "Song", isSpecial: false);

        Assert.Equal((damage, 30), (member.DamageTaken, duel.Ben.Stage.Center!.DamageTaken));
    }

    [Theory]
    [InlineData(0, false)]      // downed in her own turn
    [InlineData(1, true)]
    public void A_last_word_is_for_the_opponents_turn(int turnPlayer, bool triggers)
    {
        State.TurnPlayerIndex = turnPlayer;
        var downed = new GameEvent { Type = GameEventType.VeskamemDowned, ActingPlayer = Ana, Veskamem = Center };

        Assert.Equal(triggers, new LastWord(Center.TopCard, Center).IsTriggeredBy(downed, State));
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(4, 0)]
    public void Some_collabs_work_only_in_the_second_players_first_turn(int turn, int drawn)
    {
        State.TurnNumber = turn;
        duel.Ben.Deck.Put(duel.Ben.Owns(Duel.Member()));

        new CatchUp(duel.Ben.Stage.Center!.TopCard).Resolve(State);

        Assert.Equal(drawn, duel.Ben.Hand.Count);
    }

    [Fact]
    public void A_skill_without_a_member_of_its_color_is_spent_all_the_same()
    {
        var red = new OshiColorEnhance(Ana.Oshi, "Red", CardColor.Red);
        var blue = new OshiColorEnhance(Ana.Oshi, "Blue", CardColor.Blue);

        red.Resolve(State);
        blue.Resolve(State);

        Assert.Equal(20, State.GetArtsBonusUntilEndOfTurn(Center));
        Assert.False(blue.CanPay(State));
    }

    [Theory]
    [InlineData(6, true)]
    [InlineData(7, false)]
    public void A_support_with_a_hand_limit_does_not_count_itself(int others, bool playable)
    {
        var support = Ana.Holds(Duel.Support());
        for (var i = 0; i < others; i++) Ana.Holds(Duel.Member());

        Assert.Equal(playable, new SupportLookTopRevealVeskamem(support, handLimit: true).CanPay(State));
        Assert.True(new SupportLookTopRevealVeskamem(support, handLimit: false).CanPay(State));
    }

    [Fact]
    public void A_support_reveals_the_members_that_fit_from_the_top_four()
    {
        foreach (var name in new[] { "Low", "Ada", "Mia", "Ada", "Eva" }) Ana.Deck.Put(Ana.Owns(Duel.Member(name)));

        new SupportLookTopRevealVeskamem(Ana.Oshi, handLimit: false, names: ["Ada"]).Resolve(State);

        Assert.Equal(["Ada", "Ada"], Ana.Hand.Cards.Select(card => card.Definition.Name));
        Assert.Equal(["Mia", "Eva", "Low"], Ana.Deck.Cards.Select(card => card.Definition.Name));
    }

    sealed class BackShield(CardInstance source, VeskamemStack host) : HostDamage(source, host)
    {
        protected override int Reduction => Everything;
        protected override bool Applies(GameEvent evt, GameState state) => Controller.Stage.Back.Contains(Host);
    }

    sealed class LastWord(CardInstance source, VeskamemStack host) : OnDownedInOpponentTurn(source, host)
    {
        public override void Resolve(GameState state) { }
    }

    sealed class CatchUp(CardInstance source) : CollabIfWentSecond(source)
    {
        protected override void Apply(GameState state) => Effects.Draw(Controller, 1);
    }
}
