/*
 * Checks that BattleCardInspector follows the card it was opened from. Show takes a CardView, and
 * later steps bring the open panel up to date with that view, whose ReadStackProjection supplies
 * the stack as Seat0 may see it. Changing the stack is therefore followed by Bind and an App.Step
 * before anything is read.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class InspectorTests
{
    readonly PanelTable table = new();
    readonly Player player = new() { Name = "Ana" };
    readonly VeskamemStack stack;
    readonly InformationView information;
    readonly CardView view;

    public InspectorTests()
    {
        stack = new(Card("qSD01-003"));
        player.Stage.Center = stack;
        information = new(new() { Player1 = player, Player2 = new() { Name = "Rival" } }, ViewPerspective.Seat0);
        view = CardTemplate.Create(table.Layer);
        Bind();
    }

    string Title => table.Layer.Find("InspectorTitle")!.Get<Label>()!.Text;
    /// <summary>
    /// Counts living children only, since destroyed ones may still be listed.
    /// </summary>
    int Thumbnails => table.Layer.Find("InspectorAttachmentContent")!.Children.Count(child => child.IsAlive());

    [Fact]
    public void It_follows_a_member_who_blooms_and_closes_when_she_leaves()
    {
        BattleCardInspector.Show(view);
        App.Step();
        Assert.True(BattleCardInspector.IsOpen);
        Assert.Equal(1, Thumbnails);

        stack.Bloom(Card("qSD01-011"));
        Bind();
        App.Step(0.4);
        Assert.StartsWith(VeskaTCG.Data.CardText.Name(stack.TopDefinition), Title);
        Assert.Equal(2, Thumbnails);

        // A back no longer shows the member, so the inspector must close by itself at the next
        // step.
        view.BindBack(cheerBack: false, player);
        App.Step();
        Assert.False(BattleCardInspector.IsOpen);
    }

    [Fact]
    public void A_hidden_card_cannot_be_opened()
    {
        view.BindCard(stack.TopCard, faceDown: true);
        BattleCardInspector.Show(view);
        Assert.False(BattleCardInspector.IsOpen);
    }

    CardInstance Card(string number) => new() { Definition = PanelTable.Card(number).Definition, Owner = player };

    void Bind()
    {
        view.BindStack(stack, faceDown: false);
        // Projected at each call, so cards added by a later bloom are included.
        view.ReadStackProjection = () => information.Stack(stack);
    }
}
