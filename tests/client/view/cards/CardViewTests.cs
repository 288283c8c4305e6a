using System.Numerics;
using System.Reflection;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class CardViewTests : CardTable
{
    [Theory]
    [InlineData(0)]
    [InlineData(-20)]
    [InlineData(5, 10)]
    [InlineData(15, 10, 10)]
    [InlineData(150, 100, 50)]
    [InlineData(160, 100, 50, 10)]
    [InlineData(650, 100, 100, 100, 100, 100, 100)]
    public void Damage_lies_on_a_card_as_tokens(int damage, params int[] tokens) => Assert.Equal(tokens, DamageMarkers.Split(damage));

    [Fact]
    public void Tokens_lie_where_the_blow_has_left_them_however_the_card_lies()
    {
        var view = NewView();
        var stack = Member(Copy(Ari, Rival));
        stack.DamageTaken = 60;
        view.BindStack(stack, faceDown: false);
        view.UpsideDown();
        App.Step();
        Assert.Equal(["Marker50", "Marker10"], view.MarkerLayer!.Children.Select(token => token.Name));
        var second = view.MarkerLayer.Children[1];
        Assert.Equal(27.6f, second.Width, 3);
        var offset = second.WorldPosition - view.Node.WorldPosition;
        Assert.Equal((-7, 9.8), (Math.Round(offset.X, 2), Math.Round(offset.Y, 2)));
        // Numbers can be read from where the player sits.
        Assert.True(Vector3.TransformNormal(Vector3.UnitY, second.World).Y > 0.9f);
    }

    public static TheoryData<CardColor[], int, string[]> Rows => new()
    {
        { [CardColor.Red, CardColor.Red, CardColor.Red, CardColor.Blue], 1, ["3", "1", "1"] },
        { [CardColor.Red, CardColor.Blue, CardColor.White, CardColor.Green], 0, ["1", "1", "1"] },
        { [CardColor.Red, CardColor.Blue, CardColor.White, CardColor.Green], 2, ["1", "1", "2"] },
        { [], 0, [] },
    };

    [Theory, MemberData(nameof(Rows))]
    public void Cheers_are_counted_by_colour_and_supports_keep_a_place(CardColor[] cheers, int supports, string[] shown)
    {
        var view = NewView();
        foreach (var cell in view.CheerSwatches.Skip(3)) cell.Node.Parent!.Active = false;
        (view.CheerSwatches, view.CheerCounts) = ([.. view.CheerSwatches.Take(3)], [.. view.CheerCounts.Take(3)]);
        view.BindStack(Member(Copy(Ari, Me), [.. cheers.Select(color => Cheer(color)), .. Enumerable.Repeat(Support, supports)]), faceDown: false);
        Assert.Equal(shown, view.CheerCounts.Where(count => count.Node.IsActive).Select(count => count.Text));
        Assert.True(view.CheerRow!.Active);
    }

    [Fact]
    public void A_card_that_may_no_longer_be_seen_is_nowhere_in_its_widget()
    {
        var card = Copy(Ari, Rival);
        Rival.Hand.PlaceOnTop(card);
        var information = new InformationView(State, ViewPerspective.Seat0);
        var view = NewView();
        using (information.Reveal([card]))
        {
            view.BindProjected(card, information);
            Settle(() => view.Art.Sprite is not null);
            Assert.Equal((Ari, card, true), (view.Definition, view.Instance, view.CanInspect));
            Assert.NotEmpty(TracesOf(view));
        }
        Assert.Equal((null, false, ""), (view.Definition, view.IsFaceUp, view.InspectionText));
        App.Step();
        Assert.Equal((null, null, null), (view.Instance, view.Stack, view.Projection));
        Assert.Empty(TracesOf(view));
        Assert.True(view.Back.Node.IsActive);

        // It stays on its back until somebody binds it again.
        using var again = information.Reveal([card]);
        App.Step();
        Assert.False(view.IsFaceUp);
    }

    [Fact]
    public void A_hidden_card_comes_with_its_owners_sleeve_and_nothing_else()
    {
        MatchSleeves.Configure(Me, "", Rival, "dolu-vol35");
        var card = Copy(Ari, Rival);
        Rival.Hand.PlaceOnTop(card);
        var view = NewView();
        view.BindProjected(card, new(State, ViewPerspective.Seat0));
        Assert.False(view.Projection!.Visible);
        Assert.Empty(TracesOf(view));
        Settle(() => CardArtLibrary.ArtworkPath(view.Back.Sprite) == "ui/sleeves/dolu-vol35.png");

        var stack = Member(card, Cheer(CardColor.Red));
        (stack.DamageTaken, stack.Resting) = (30, true);
        view.BindStack(stack, faceDown: true);
        App.Step();
        Assert.Empty(TracesOf(view));
        Assert.Equal((140, 100), (view.Node.Width, view.Node.Height));
    }

    [Fact]
    public void A_resting_card_keeps_its_proportions()
    {
        var view = NewView(160, 224);
        var stack = Member(Copy(Ari, Me));
        stack.Resting = true;
        view.BindStack(stack, faceDown: false);
        Assert.Equal((224, 160), (view.Node.Width, view.Node.Height));
        var (low, high) = (view.Body.WorldCorners()[0], view.Body.WorldCorners()[2]);
        var seen = Vector3.Abs(high - low);
        Assert.Equal(224f / 160, seen.X / seen.Y, 3);
        Assert.InRange(seen.X, 160, 190);
    }

    [Fact]
    public void Whoever_lets_go_last_ends_the_presentation()
    {
        var view = NewView();
        var ended = 0;
        view.PresentationEnded += () => ended++;
        view.EndPresentation();
        view.BeginPresentation();
        view.BeginPresentation();
        view.EndPresentation();
        Assert.Equal((0, true), (ended, view.IsPresentationBusy));
        view.EndPresentation();
        Assert.Equal((1, false), (ended, view.IsPresentationBusy));
    }

    [Theory]
    [InlineData("", "ui/sleeves/dolu-vol35.png")]
    [InlineData("-", "cheerback.png")]
    public void A_cheer_wears_the_main_sleeve_unless_told_otherwise(string choice, string path)
    {
        MatchSleeves.Configure(Me, "dolu-vol35", Rival, "", choice);
        Settle(() => CardArtLibrary.ArtworkPath(MatchSleeves.For(Me, cheerBack: false)) == "ui/sleeves/dolu-vol35.png");
        Assert.Equal(path, CardArtLibrary.ArtworkPath(MatchSleeves.For(Me, cheerBack: true)));
        Assert.Equal("cardback.jpg", CardArtLibrary.ArtworkPath(MatchSleeves.For(Rival, cheerBack: false)));
    }

    [Fact]
    public void A_sleeve_that_comes_after_the_match_is_not_kept()
    {
        MatchSleeves.Configure(Me, "dolu-vol35", Rival, "");
        MatchSleeves.Clear();
        var revision = MatchSleeves.Revision;
        for (var i = 0; i < 50; i++)
        {
            App.Step();
            Thread.Sleep(1);
        }
        Assert.Equal(revision, MatchSleeves.Revision);
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(2, 1, 0.1728f, 0.36f)]
    [InlineData(5, 1, 0.6912f, 1.44f)]
    [InlineData(50, 13, 8.4672f, 17.64f)]
    [InlineData(60, 13, 8.64f, 18)]
    public void A_pile_is_as_thick_as_its_cards(int count, int layers, float right, float down)
    {
        var graphic = new Node("Pile", Screen) { Size = new(100, 140) }.Add<PileDepthGraphic>();
        var printed = new Node("Card", Screen).Add<Picture>(picture => picture.Sprite = new(Texture.White));
        graphic.Bind(count, printed);
        Assert.Equal(count > 1, graphic.Enabled);
        Assert.Equal(layers * 2, graphic.Shape.TriangleCount);
        if (layers == 0) return;
        var deepest = graphic.Shape.Vertex(0).Place - new Vector2(-50, -70);
        Assert.Equal((right, -down), (deepest.X, deepest.Y), (a, b) => Math.Abs(a.Item1 - b.Item1) + Math.Abs(a.Item2 - b.Item2) < 1e-3);
    }

    /// <summary>Everything below a widget that tells which card it is: texts, pictures, and the fields of all components.</summary>
    List<string> TracesOf(CardView view)
    {
        var found = new List<string>();
        foreach (var component in view.Node.GetAllInChildren<Component>(includeInactive: true))
        {
            if (component is Label { Text: var text } && text.Contains("Ari")) found.Add($"text of {component.Node.Path}");
            for (var type = component.GetType(); type != typeof(Component) && type is not null; type = type.BaseType)
                foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly))
                    if (field.GetValue(component) is CardDefinition or CardInstance or VeskamemStack or VisibleCard { Visible: true }
                        || field.GetValue(component) is Sprite picture && CardArtLibrary.ArtworkPath(picture) == Ari.ImagePath)
                        found.Add($"{type.Name}.{field.Name}");
        }
        return found;
    }
}
