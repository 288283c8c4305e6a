using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;

namespace VeskaTcg.Tests.Engine.Core;

public class PlayerIntentTests
{
    [Fact]
    public void An_intent_travels_as_one_line()
    {
        Assert.Equal("0||0|0|", new PlayerIntent().Encode());
        Assert.Equal("13|12,40|0|0|", PlayerIntent.Of(IntentKind.Bloom, 12, 40).Encode());
        var hello = new PlayerIntent { Kind = IntentKind.Hello, Number = 12345, Text = "José|x" };
        Assert.Equal("5||12345|0|Sm9zw6l8eA==", hello.Encode());
        Assert.Equal("José|x", PlayerIntent.Decode(hello.Encode())!.Text);
        Assert.Equal("Bloom(12,40, 0)", PlayerIntent.Of(IntentKind.Bloom, 12, 40).ToString());
        Assert.Equal("AnswerCards(, null)", new PlayerIntent { Kind = IntentKind.AnswerCards, Null = true }.ToString());
    }

    [Theory]
    [InlineData("13| 12,+40|0|0|", "13|12,40|0|0|")]
    [InlineData("99||0|true|", "99||0|0|")]
    [InlineData("13|12;40|0|0|", null)]
    [InlineData("13|1,,2|0|0|", null)]
    [InlineData("13|12,40|0|0", null)]
    [InlineData("13|12,40|0|0||", null)]
    [InlineData("40||3|0|YWJ", null)]
    [InlineData("", null)]
    public void A_line_is_read_back_or_dropped(string line, string? means) =>
        Assert.Equal(means, PlayerIntent.Decode(line)?.Encode());

    [Fact]
    public void A_bloomed_member_keeps_her_id()
    {
        var player = new Player();
        var stack = new VeskamemStack(player.Card("A"));
        player.Stage.Back.Add(stack);
        var state = new GameState { Player1 = new(), Player2 = player };
        var id = PlayerIntent.VeskamemId(stack);
        stack.Bloom(player.Card("B"));
        Assert.Same(stack, IntentLookup.Veskamem(state, id));
        Assert.Same(stack.TopCard, IntentLookup.Card(state, stack.TopCard.InstanceId));
        Assert.Null(IntentLookup.Card(state, 0));
        Assert.Equal(0, PlayerIntent.VeskamemId(null));
    }
}
