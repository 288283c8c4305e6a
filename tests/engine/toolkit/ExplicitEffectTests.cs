using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class ExplicitEffectTests : EngineTest
{
    readonly Duel duel = new();

    Player Ana => duel.Ana;
    GameState State => duel.State;

    [Fact]
    public void Only_an_answer_that_was_offered_is_taken()
    {
        var found = Deal("Ada");
        var session = Start("qBP01-103");
        session.Advance();
        var right = session.DefaultReply();

        Assert.Equal("pilot-1:1", session.Pending!.Id);
        Assert.False(session.Submit(null));
        Assert.False(session.Submit(right with { Id = "pilot-1:2" }));
        Assert.False(session.Submit(right with { Seat = 1 }));
        Assert.False(session.Submit(right with { Kind = DecisionKind.Veskamem }));
        Assert.False(session.Submit(right with { Cards = [found.InstanceId, found.InstanceId] }));
        Assert.False(session.Submit(right with { Cards = [Ana.Oshi.InstanceId] }));
        Assert.True(session.Submit(right));

        Assert.True(session.Complete);
        Assert.Equal([found], Ana.Hand.Cards);
        Assert.Throws<InvalidOperationException>(() => session.DefaultReply());
    }

    [Fact]
    public void An_interrupted_effect_goes_on_where_it_stood()
    {
        var singers = new[] { Deal("Ada", "#Singing"), Deal("Mia"), Deal("Eva"), Deal("Ida", "#Singing") };
        var source = Ana.Owns(new() { CardNumber = "qBP01-102" });
        var first = new ExplicitEffectSession(new PilotEffectProgram(State, source, "pilot-7"));
        first.Advance();
        var checkpoint = first.Checkpoint();

        Assert.Throws<ArgumentException>(() => new PilotEffectProgram(State, source, "pilot-7", checkpoint));
        var session = new ExplicitEffectSession(new PilotEffectProgram(State, source, "pilot-7", checkpoint, singers));
        Assert.Equal(first.Pending!.Candidates, session.Pending!.Candidates);
        Assert.True(session.Submit(session.DefaultReply()));
        Assert.True(session.Pending.Ordered);
        Assert.True(session.Submit(session.DefaultReply() with { Cards = [singers[1].InstanceId, singers[2].InstanceId] }));

        Assert.True(session.Complete);
        Assert.Equal(["Ida", "Ada"], Ana.Hand.Cards.Select(card => card.Definition.Name));
        Assert.Equal(["Eva", "Mia"], Ana.Deck.Cards.Select(card => card.Definition.Name));
    }

    [Theory]
    [InlineData("qBP01-102", 0, 0)]      // an empty deck
    [InlineData("qBP01-103", 0, 0)]
    [InlineData("qBP01-102", 1, 1)]      // one card left needs no order
    [InlineData("qBP08-096", 2, 0)]      // nothing fits
    public void Nothing_is_asked_without_a_choice(string number, int cards, int questions)
    {
        for (var i = 0; i < cards; i++) Deal("Mia");
        var session = Start(number);

        var asked = Answer(session);

        Assert.Equal(questions, asked);
        Assert.Equal(cards, Ana.Deck.Count);
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(4, 3)]
    public void A_roll_can_be_shown_before_the_effect_goes_on(int roll, int drawn)
    {
        State.Rng = DiceRandom.FromTranscript([new() { Call = 1, Min = 1, Max = 7, Kind = "range", Value = $"{roll}" }]);
        for (var i = 0; i < 6; i++) Deal("Mia");
        var source = Ana.Owns(new() { CardNumber = "qBP02-084" });
        var program = new PilotEffectProgram(State, source, "pilot-1", pauseForDie: true);
        var session = new ExplicitEffectSession(program);

        session.Advance();
        Assert.Equal((null, false, 2, roll), (session.Pending, session.Complete, Ana.Hand.Count, program.Frame.Value));
        Answer(session);

        Assert.Equal(drawn, Ana.Hand.Count);
    }

    [Fact]
    public void Three_companions_in_the_archive_strengthen_the_singers_arts()
    {
        var singer = Ana.Adds(Duel.Member("Pantrelo Ozmorna"));
        for (var i = 0; i < 3; i++) Ana.Archive.Put(Ana.Owns(Duel.Support(name: "Razizeri Zove")));
        Deal("Pantrelo Ozmorna");
        Deal("Razizeri Zove");

        Assert.Equal(2, Answer(Start("qBP08-096")));

        Assert.Equal(2, Ana.Hand.Count);
        Assert.Equal((50, 0), (State.GetArtsBonusUntilEndOfTurn(singer), State.GetArtsBonusUntilEndOfTurn(Ana.Stage.Center!)));
    }

    [Theory]
    [InlineData(2, 2, 3)]      // the second card goes without a question
    [InlineData(3, 2, 4)]
    [InlineData(3, 0, 2)]      // nobody to take back
    [InlineData(1, 2, 0)]      // too few cards to pay with
    public void Sampling_pays_two_cards_and_takes_two_back(int hand, int english, int questions)
    {
        for (var i = 0; i < hand; i++) Ana.Holds(Duel.Support());
        for (var i = 0; i < english; i++) Ana.Archive.Put(Ana.Owns(Tagged("Ada", "#EN")));
        Ana.Oshi.Definition.CardNumber = "qBP02-007";
        var session = new ExplicitEffectSession(new PilotEffectProgram(State, Ana.Oshi, "pilot-1"));

        Assert.Equal(questions, Answer(session));

        var paid = Math.Min(hand, 2);
        var taken = hand < 2 ? 0 : english;
        Assert.Equal((hand - paid + taken, english - taken + paid), (Ana.Hand.Count, Ana.Archive.Count));
        Assert.Equal(hand < 2 ? 0 : 1, State.GetUsageCount(Ana.Oshi, "oshi_skill:Sampling:turn:3"));
    }

    [Theory]
    [InlineData("Invalid pilot checkpoint", 2, 0, "pilot-1")]
    [InlineData("Invalid continuation", 1, 6, "pilot-1")]
    [InlineData("Invalid continuation", 1, 0, "pilot-2")]
    public void A_checkpoint_that_does_not_fit_is_refused(string refusal, int version, int step, string resolution)
    {
        var source = Ana.Owns(new() { CardNumber = "qBP01-103" });
        var checkpoint = new PilotEffectProgram(State, source, "pilot-1").Frame with { Version = version, Step = step };

        Assert.Equal(refusal, Assert.Throws<ArgumentException>(() => new PilotEffectProgram(State, source, resolution, checkpoint)).Message);
    }

    [Fact]
    public void A_card_that_has_gone_ends_the_effect()
    {
        var found = Deal("Ada");
        var session = Start("qBP01-103");
        session.Advance();
        Ana.Deck.Remove(found);

        Assert.Throws<InvalidOperationException>(() => session.Submit(session.DefaultReply()));
        Assert.Equal("Card has already left the source zone", session.Failure);
        session.Advance();
        Assert.False(session.Submit(new()));
    }

    ExplicitEffectSession Start(string number)
    {
        Ana.Oshi.Definition.Color = CardColor.Red;
        return new(new PilotEffectProgram(State, Ana.Owns(new() { CardNumber = number }), "pilot-1"));
    }

    /// <summary>Gives every default answer, and counts the questions.</summary>
    static int Answer(ExplicitEffectSession session)
    {
        var questions = 0;
        session.Advance();
        while (session.Pending is not null)
        {
            questions++;
            Assert.True(session.Submit(session.DefaultReply()));
        }
        Assert.True(session.Complete);
        return questions;
    }

    CardInstance Deal(string name, params string[] tags) => Ana.Deck.Put(Ana.Owns(Tagged(name, tags)));

    static CardDefinition Tagged(string name, params string[] tags)
    {
        var card = Duel.Member(name);
        card.CardNumber = name;
        card.Tags = tags;
        return card;
    }
}
