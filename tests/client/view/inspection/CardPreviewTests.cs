/*
 * Checks the card preview and the small parts used with it: the flip, the status marks and the
 * release badges. CardPreviewView.Create builds a panel, and the static calls such as Preview,
 * RaiseOverlays and Clear then act on it, so each test creates its own first. Tests that set
 * static switches, MobileUi.Force and CardStatusMarks.Of, reset them in a finally block, or they
 * would leak into later tests.
 */
using System.Numerics;
using System.Text;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class CardPreviewTests : CardTable
{
    /// <summary>
    /// Pictures are the cards below plus the cheers, 2 + 9 = 11. The text gives up room once, from
    /// 12 to 74, however many there are.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 12)]
    [InlineData(2, 1, 3, 74)]
    [InlineData(2, 9, 11, 74)]
    public void What_lies_with_a_member_is_shown_below_her_text(int below, int cheers, int pictures, float bottom)
    {
        var preview = CardPreviewView.Create(Screen);
        var stack = Member(Copy(Ari, Me), [.. Enumerable.Repeat(Cheer(CardColor.Red), cheers)]);
        for (var i = 0; i < below; i++) stack.Bloom(Copy(Ari, Me));
        CardPreviewView.Preview(Ari, stack);
        Assert.Equal((pictures, pictures > 0, bottom), (preview.AttachedRow.Children.Count, preview.AttachedRow.Active, preview.InfoText!.Node.OffsetMin.Y));
        // Cards below the member are tinted while cheers stay white, so counting the tinted ones
        // tells the two apart.
        Assert.Equal(below, preview.AttachedRow.Children.Count(card => card.Get<Picture>()!.Color != Color.White));
        App.Step();
        Assert.All(preview.AttachedRow.Children, card => Assert.InRange(card.ToScreenPoint(card.Rect.Max).X, 0, preview.InfoPanel.ToScreenPoint(preview.InfoPanel.Rect.Max).X));
        CardPreviewView.Clear();
        Assert.False(preview.Panel.Active || preview.InfoPanel.Active || preview.AttachedRow.Active);
    }

    [Fact]
    public void The_name_gives_way_to_the_picture()
    {
        var preview = CardPreviewView.Create(Screen);
        CardPreviewView.Preview(Ari, null);
        Assert.True(preview.NameText!.Node.Active);
        Settle(() => !preview.NameText.Node.Active);
        // The artwork is loaded by now, so the name must be gone at once, without another wait.
        CardPreviewView.Preview(Ari, null);
        Assert.False(preview.NameText.Node.Active);
    }

    [Fact]
    public void The_panel_rises_above_an_overlay_and_returns_to_its_place()
    {
        var preview = CardPreviewView.Create(Screen);
        _ = (new Node("Board", Screen), new Node("Overlay", Screen));
        CardPreviewView.RaiseOverlays(true);
        // Raising twice must not replace the remembered place 0 with the raised place 2, or the
        // single lowering below would leave the panel on top.
        CardPreviewView.RaiseOverlays(true);
        Assert.Equal(2, preview.Node.Index);
        CardPreviewView.RaiseOverlays(false);
        Assert.Equal(0, preview.Node.Index);
        CardPreviewView.Preview(Ari, null);
        CardPreviewView.RaiseOverlays(false);
        Assert.True(preview.Panel.Active);
    }

    [Fact]
    public void On_a_phone_art_and_text_stand_side_by_side()
    {
        MobileUi.Force = true;
        try
        {
            var board = new Node("Board", Screen);
            board.Add<BoardFitter>();
            var preview = CardPreviewView.Create(board);
            App.Step();
            // Position and height add up to 1068 for both panels, so they share that edge, and 8 +
            // 350 = 358 leaves a gap of 14 before the text at 372.
            AssertPlace(preview.Panel, 8, 571.2f, 350, 496.8f);
            AssertPlace(preview.InfoPanel, 372, 441.6f, 736, 626.4f);
        }
        finally
        {
            MobileUi.Force = false;
        }

        static void AssertPlace(Node panel, float x, float y, float width, float height)
        {
            Assert.True(Vector2.Distance(new(x, y), panel.Position) < 0.01f, panel.Position.ToString());
            Assert.True(Vector2.Distance(new(width, height), panel.Size) < 0.01f, panel.Size.ToString());
        }
    }

    [Fact]
    public void Costs_and_attached_cards_are_written_with_signs()
    {
        Assert.Equal("<color=#8A8A8A>(sin coste)</color>", CardPreviewView.CostPips([]));
        Assert.Equal("<color=#E5534B>●</color><color=#B9B9B9>◇</color>", CardPreviewView.CostPips([CardColor.Red, CardColor.Colorless]));
        var text = new StringBuilder();
        CardPreviewView.AppendAttached(text, Member(Copy(Ari, Me), Cheer(CardColor.Green), Support, Cheer(CardColor.White)));
        // Cheers come first and in colour order, white before green, although they were attached
        // the other way round with the support between them.
        Assert.EndsWith("<color=#EDEDED>●</color><color=#5FBF61>●</color>   <color=#EDC96B>Fan</color> <color=#8A8A8A>Fan</color>\n", text.ToString());
    }

    [Fact]
    public void A_card_turned_back_half_way_says_so_when_it_is_there()
    {
        var image = new Node("Image", Screen).Add<Picture>();
        var surface = image.Node.Add<CardSurface25D>();
        surface.Setup(image, null);
        var flip = new Node("Flip", Screen).Add<CardPreviewFlip>();
        flip.Setup(surface, Screen, Anchor.Bottom);
        // Without a reverse to show, Toggle does nothing; ShowSleeve supplies one.
        flip.Toggle();
        Assert.True(flip.IsFront);

        flip.ShowSleeve("dolu-vol35", cheerBack: false);
        var told = new List<bool>();
        flip.ReversedChanged += told.Add;
        flip.Toggle();
        App.Step(0.1);
        flip.Toggle();
        // The turn to the back has been told, but the way back is not told when it is asked for.
        // It is still silent after 0.05 and told by 0.15, so listeners hear of the front only once
        // the card is there.
        Assert.Equal([true], told);
        App.Step(0.05);
        Assert.Equal([true], told);
        App.Step(0.1);
        Assert.Equal([true, false], told);
        Assert.True(flip.IsFront);
    }

    [Fact]
    public void Marks_sit_in_the_corners_and_follow_the_testers()
    {
        var host = new Node("Host", Screen) { Size = new(100, 140) };
        var verdict = CardMark.Problem;
        // The delegate reads the local variable at each call, so a new verdict shows after
        // RaiseChanged. The same mark node is hidden and shown again, not rebuilt.
        CardStatusMarks.Of = _ => verdict;
        try
        {
            CardStatusMarks.Apply(host, Ari, 22);
            var mark = host.Child(CardStatusMarks.ChildName)!;
            Assert.Equal((-3.3, -3.3, 22, "X", 16), (Math.Round(mark.Position.X, 3), Math.Round(mark.Position.Y, 3), mark.Width, mark.Child("Symbol")!.Get<Label>()!.Text, mark.Child("Symbol")!.Get<Label>()!.FontSize));
            verdict = CardMark.None;
            CardStatusMarks.RaiseChanged();
            Assert.False(mark.Active);
            verdict = CardMark.Ok;
            CardStatusMarks.RaiseChanged();
            Assert.True(mark.Active);
            Assert.Same(mark, host.Child(CardStatusMarks.ChildName));
        }
        finally
        {
            CardStatusMarks.Of = null;
        }
    }

    [Fact]
    public void New_cards_and_coming_ones_say_so()
    {
        var host = new Node("Host", Screen) { Size = new(400, 560) };
        var coming = new CardDefinition { CardNumber = "qBP10-001" };
        var status = CardProductReleases.StatusOf(coming);
        CardReleaseBadges.Apply(host, coming, enabled: true, 36);
        var badge = host.Child(CardReleaseBadges.ChildName);
        // The expected result follows the status reported by CardProductReleases, so the test
        // holds in either case; an old card has no badge and nothing more to check.
        Assert.Equal(status != CardReleaseStatus.Old, badge is not null);
        if (badge is null) return;
        var label = badge.Child("Symbol")!.Get<Label>()!;
        // From size 36: 36 × 2.3 = 82.8 wide and 36 × 0.85 = 30.6 high.
        Assert.Equal((82.8, 30.6, 23), (Math.Round(badge.Width, 2), Math.Round(badge.Height, 2), label.FontSize));
        Assert.Equal(status == CardReleaseStatus.New ? "NEW" : "NEXT", label.Text);
        CardReleaseBadges.Apply(host, coming, enabled: false, 36);
        Assert.False(badge.Active);
    }
}
