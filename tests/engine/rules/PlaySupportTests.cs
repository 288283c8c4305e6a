/*
 * Checks how support cards are played, limited and attached. Play gives a card an effect and wraps
 * both in an action, and duel.Plays.TryExecute runs it. A card without a target ends in the
 * archive unless its effect has moved it, while an attached one stays on the member. SupportRules
 * is asked directly about the names a card's text allows.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Rules;

public class PlaySupportTests : EngineTest
{
    readonly Duel duel = new();

    VeskamemStack Center => duel.Ana.Stage.Center!;

    PlaySupportAction Play(CardInstance card, Action<GameState>? effect = null) =>
        new() { Actor = duel.Ana, Card = card, Ability = card.Uses(effect) };

    [Fact]
    public void A_used_support_lies_nowhere_elsewhere_and_then_in_the_archive()
    {
        var card = duel.Ana.Holds(Duel.Support());
        // Starts at -1, so the 0 expected below also proves that the effect ran.
        var elsewhere = -1;
        Zone<CardInstance>? from = null;
        duel.Ben.Oshi.When(GameEventType.CardPlayed, _ => from = duel.Ana.Hand);

        Assert.True(duel.Plays.TryExecute(duel.State, Play(card, _ => elsewhere = duel.Ana.Hand.Count + duel.Ana.Archive.Count)));

        // While its effect runs, the card has left the hand and has not yet reached the archive,
        // so an effect that counts either zone doesn't count it.
        Assert.Equal(0, elsewhere);
        Assert.Equal([card], duel.Ana.Archive.Cards);
        Assert.Same(duel.Ana.Hand, from);
        Assert.Equal(["Lamp"], duel.Ana.SupportNamesUsedThisTurn);
    }

    [Fact]
    public void A_support_that_put_itself_back_into_the_deck_stays_there()
    {
        var card = duel.Ana.Holds(Duel.Support());
        // The effect finds a place for the card itself, and the archiving afterwards must respect
        // that, or the card would lie in two zones.
        duel.Plays.TryExecute(duel.State, Play(card, _ => duel.Ana.Deck.PlaceOnBottom(card)));
        Assert.Equal([card], duel.Ana.Deck.Cards);
        Assert.Empty(duel.Ana.Archive.Cards);
    }

    /// <summary>
    /// On turn 1 a limited support needs both the right card and the right oshi; the two middle
    /// rows have one of them each.
    /// </summary>
    [Theory]
    [InlineData(3, "test", "Ana", 1)]
    [InlineData(1, "test", "Celvanti Fastrova", 0)]
    [InlineData(1, "qEB01-032", "Ana", 0)]
    [InlineData(1, "qEB01-032", "Celvanti Fastrova", 1)]
    public void One_limited_support_a_turn_and_none_on_the_first(int turn, string number, string oshi, int played)
    {
        (duel.State.TurnNumber, duel.Ana.Oshi.Definition.Name) = (turn, oshi);
        // Two tries in each row, so a 1 also shows that the second was refused, even where the
        // first-turn exception holds.
        for (var i = 0; i < 2; i++) duel.Plays.TryExecute(duel.State, Play(duel.Ana.Holds(Duel.Support(number: number, limited: true))));
        Assert.Equal(played, duel.Ana.Archive.Count);
    }

    [Theory]
    [InlineData(SupportSubtype.Tool, false)]
    [InlineData(SupportSubtype.Mascot, false)]
    [InlineData(SupportSubtype.Fan, true)]
    public void A_member_holds_one_tool_and_one_mascot_and_any_fans(SupportSubtype subtype, bool second)
    {
        // Each call brings a new card, so a refusal is due to what the member already holds.
        bool Attach() => duel.Plays.TryExecute(duel.State,
            new PlaySupportAction { Actor = duel.Ana, Card = duel.Ana.Holds(Duel.Support(subtype)), AttachTarget = Center });

        Assert.True(Attach());
        Assert.Equal(second, Attach());
        Assert.Equal(second ? 2 : 1, Center.Attached.Count);
        Assert.Empty(duel.Ana.Archive.Cards);
    }

    /// <summary>
    /// No text means no restriction. Names are read from the sentence with "only attach", in any
    /// letter case and without the spaces around them; Eve, in a later sentence, is left out. In
    /// the last row the card number overrides the printed name.
    /// </summary>
    [Theory]
    [InlineData("test-1", null, new string[0])]
    [InlineData("test-2", "You may Only attach this fan to 〈Mia〉 or 〈 Zoe 〉, and only once. 〈Eve〉 draws.", new[] { "Mia", "Zoe" })]
    [InlineData("test-3", "Draw. Only attach this to 〈Mia〉. 〈Eve〉 draws.", new[] { "Mia" })]
    [InlineData("qBP08-106", "Only attach this to 〈Mia〉", new[] { "ELuV" })]
    public void A_support_says_to_whom_it_is_attached(string number, string? text, string[] names)
    {
        var card = Duel.Support(SupportSubtype.Fan, number: number);
        card.AbilityText = text;
        Assert.Equal(names, SupportRules.OnlyAttachTo(card));
        // The center is named Mia, so she may take the card when no name is listed or hers is
        // among them.
        Assert.Equal(names.Length == 0 || names.Contains("Mia"), SupportRules.CanAttachTo(card, Center));
    }
}
