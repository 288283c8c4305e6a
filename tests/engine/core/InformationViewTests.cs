using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Core;

public class InformationViewTests
{
    readonly Player one = new() { Name = "One" };
    readonly Player two = new() { Name = "Two" };
    readonly GameState state;

    public InformationViewTests() => state = new GameState { Player1 = one, Player2 = two };

    [Fact]
    public void A_token_never_links_a_hidden_card_with_its_face()
    {
        var view = new InformationView(state, ViewPerspective.Seat1);
        var card = one.Card("qSD01-003");
        one.Hand.PlaceOnTop(card);
        var inHand = view.Card(card);
        Assert.False(inHand.Visible);

        one.Hand.Remove(card);
        var stack = VeskamemStack.Create(card, faceUp: true);
        one.Stage.Center = stack;
        var onStage = view.Card(card);
        Assert.Equal("qSD01-003", onStage.CardNumber);

        one.Stage.Center = null;
        one.Archive.PlaceOnTop(card);
        Assert.Equal(onStage.Token, view.Card(card).Token);

        one.Archive.Remove(card);
        one.Hand.PlaceOnTop(card);
        var back = view.Card(card);
        Assert.Null(back.Name);
        Assert.Equal(3, new[] { inHand.Token, onStage.Token, back.Token }.Distinct().Count());
    }

    [Theory]
    [InlineData(ViewPerspective.Seat0, true, false)]
    [InlineData(ViewPerspective.AiSeat1, false, false)]
    [InlineData(ViewPerspective.Spectator, false, false)]
    [InlineData(ViewPerspective.ManualTesting, true, false)]
    public void Who_sees_a_hand_and_who_sees_a_deck(ViewPerspective perspective, bool hand, bool deck)
    {
        CardInstance held = one.Card("A"), buried = one.Card("B");
        one.Hand.PlaceOnTop(held);
        one.Deck.PlaceOnTop(buried);
        var view = new InformationView(state, perspective);
        Assert.Equal((hand, deck), (view.CanSee(held), view.CanSee(buried)));
        using (view.Reveal([buried])) Assert.True(view.CanSee(buried));
        Assert.False(view.CanSee(buried));
    }

    [Fact]
    public void A_face_down_member_hides_her_damage_and_cards()
    {
        var stack = VeskamemStack.Create(one.Card("A"), faceUp: false);
        stack.DamageTaken = 40;
        stack.Attached.Add(one.Card("C", CardType.Cheer));
        one.Stage.Center = stack;
        var view = new InformationView(state, ViewPerspective.Seat1);
        Assert.Equal((0, false), (view.Stack(stack).Damage, view.Stack(stack).Attached[0].Visible));
        stack.TopCard.FaceUp = true;
        Assert.Equal((40, true), (view.Stack(stack).Damage, view.Stack(stack).Attached[0].Visible));
    }

    [Fact]
    public void Only_the_one_who_decides_sees_the_options()
    {
        CardInstance offered = two.Card("A"), shown = two.Card("B");
        two.Deck.Cards.AddRange([offered, shown]);
        var cards = two.Deck.Cards.ToDictionary(card => card.InstanceId);
        var decision = new ExplicitDecision { Id = "p:1", Seat = 1, Reason = "why", Max = 1, Candidates = [offered.InstanceId], Shown = [.. cards.Keys] };

        var mine = new InformationView(state, ViewPerspective.Seat1).Decision(decision, cards);
        Assert.Equal([("A", true), ("B", false)], mine.Options.Select(option => (option.Card.CardNumber, option.Eligible)));

        var theirs = new InformationView(state, ViewPerspective.Seat0).Decision(decision, cards);
        Assert.Equal((1, false, "", 0), (theirs.Controller, theirs.CanAnswer, theirs.Reason, theirs.Options.Count));
    }
}
