/*
 * Checks the card body that CardSurface25D puts on a Picture: its mesh, size, lift, tilt, glow,
 * reverse and foil. Most tests take a surface from NewSurface, change its state and read scale,
 * depth and rotation from the node that BodyOf finds; others go through a whole CardView or
 * compare rendered pixels. Hovering shows in the body after App.Step, and a negative depth means
 * closer to the player.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class CardSurfaceTests : CardTable
{
    [Fact]
    public void The_card_is_a_thin_slab_with_round_corners()
    {
        var mesh = CardGeometry3D.Shared;
        // The counts fit two faces of 29 points and 28 side quads of 4: 58 + 112 = 170 points, and
        // 28 + 28 + 56 = 112 triangles. The half size is 31.5 by 44, and the straight right edge
        // ends 2.5 below the top.
        Assert.Equal((170, 112), (mesh.Positions.Length, mesh.Triangles.Length / 3));
        Assert.Equal(new(31.5f, 41.5f, -0.14f), mesh.Positions[1]);
        Assert.Equal((31.5f, 44f), (mesh.Positions.Max(place => place.X), MathF.Round(mesh.Positions.Max(place => place.Y), 4)));
        Assert.Equal((1, 0), (mesh.Uv[1].X, mesh.Uv[30].X));
        Assert.Same(mesh, CardGeometry3D.Shared);
    }

    /// <summary>
    /// The smaller ratio decides, so the whole card stays inside: 100 / 63 is 1.587 but 100 / 88 is
    /// 1.13636.
    /// </summary>
    [Theory]
    [InlineData(126, 176, 2)]
    [InlineData(100, 100, 1.13636f)]
    public void The_body_fits_its_picture(float width, float height, float scale)
    {
        var (surface, image) = NewSurface(width, height);
        surface.Bind(Ari, hidden: false);
        Assert.Equal(scale, BodyOf(image).Scale.X, 4);
    }

    /// <summary>
    /// The lift does not simply grow with height: 200 gives 3, and so does 140 in the hand test
    /// below.
    /// </summary>
    [Theory]
    [InlineData(200, false, 3)]
    [InlineData(80, false, 2)]
    [InlineData(600, true, 12)]
    public void A_card_under_the_pointer_comes_closer(float height, bool large, float lift)
    {
        var (surface, image) = NewSurface(height, height);
        surface.SetLarge(large);
        surface.SetHovered(true);
        App.Step();
        Assert.Equal(-lift, BodyOf(image).Depth, 4);
    }

    /// <summary>
    /// Up tilts about the level axis, right about the upright one, by 9 degrees at the edge. A
    /// large card reaches 6 already at 0.5. A corner is shortened to length 1 first, so each axis
    /// gets 9 × 0.7071 = 6.364.
    /// </summary>
    [Theory]
    [InlineData(0, 0, false, 0, 0)]
    [InlineData(0, 1, false, -9, 0)]
    [InlineData(1, 0, false, 0, 9)]
    [InlineData(0.5f, 0, true, 0, 6)]
    [InlineData(1, 1, false, -6.364f, 6.364f)]
    public void It_leans_towards_the_pointer(float x, float y, bool large, float level, float upright)
    {
        var tilt = CardSurface25D.PointerTilt(new(x, y), large);
        Assert.True(Vector2.Distance(new(level, upright), tilt) < 1e-3f, tilt.ToString());
    }

    [Fact]
    public void The_pointer_lifts_and_tilts_what_it_rests_on()
    {
        var view = NewView();
        view.BindCard(Copy(Ari, Me), faceDown: false);
        Settle(() => view.Art.Sprite is not null);
        var body = BodyOf(view.Art);
        Input.Move(view.Node.ToScreenPoint(new(45, 0)));
        App.Step(0.5);
        Assert.Equal(-3, body.Depth, 4);
        Assert.NotEqual(Quaternion.Identity, body.Rotation);
        Input.Move(new(5, 5));
        App.Step(2);
        App.Step(2);
        // Compared exactly, so the easing has to end at rest and not merely come near it.
        Assert.Equal((0, Quaternion.Identity), (body.Depth, body.Rotation));
    }

    [Fact]
    public void Only_one_card_of_the_hand_is_lifted()
    {
        var cards = Enumerable.Range(0, 3).Select(_ => NewSurface(100, 140)).ToList();
        cards[0].Surface.SetHand(true);
        cards[1].Surface.SetHand(true);
        foreach (var (surface, _) in cards) surface.SetHovered(true);
        App.Step();
        // The hand has one lifted card, the one hovered last; the third card is outside the hand
        // and lifts by itself. When the second loses its permission, the lift does not pass back
        // to the first.
        Assert.Equal([0, -3, -3], cards.Select(card => BodyOf(card.Image).Depth));
        cards[1].Surface.SetHoverAllowed(false);
        App.Step();
        Assert.Equal([0, 0, -3], cards.Select(card => BodyOf(card.Image).Depth));
    }

    [Fact]
    public void What_can_be_played_glows_and_a_back_never_does()
    {
        var view = NewView();
        view.BindCard(Copy(Ari, Me), faceDown: false);
        Settle(() => view.Art.Sprite is not null);
        view.SetPlayable(true);
        var halo = view.Node.Find("Card25D_OshiHalo")!;
        var shadow = view.Node.Find("Card25D_Shadow")!;
        Assert.Equal((true, true), (halo.IsActive, shadow.IsActive));
        Assert.Equal((113, 158.2), (Math.Round(halo.Width, 2), Math.Round(halo.Height, 2)));
        Assert.Equal((103.5, 144.9), (Math.Round(shadow.Width, 2), Math.Round(shadow.Height, 2)));
        // Siblings are drawn in order, so the shadow must come before the art to lie under it.
        Assert.True(shadow.Index < view.Art.Node.Index);

        view.BindCard(Copy(Ari, Me), faceDown: true);
        Assert.Equal((false, true), (halo.IsActive, shadow.IsActive));
        view.Node.Active = false;
        // Active is the node's own flag, so the shadow itself is switched off, not just hidden
        // with its parent.
        Assert.False(shadow.Active);
    }

    [Fact]
    public void A_card_turned_over_shows_the_other_picture()
    {
        var (surface, image) = NewSurface(126, 176);
        surface.Bind(Bel, hidden: false);
        surface.SetReverseArtwork(new(Texture.Paint(4, 4, canvas => canvas.Clear(SkiaSharp.SKColors.Lime))));
        // The painted front has red 235 / 255 = 0.92, so a plain card must show its colour almost
        // unchanged.
        Assert.True(Middle().R > 0.9f);
        surface.SetFlip(180);
        Assert.True(Middle() is { G: > 0.9f, R: < 0.2f });

        Color Middle()
        {
            using var picture = Renderer.Capture();
            return picture.Pixel(960, 540);
        }
    }

    [Fact]
    public void Foil_shows_when_the_card_moves_and_plain_cards_stay_plain()
    {
        Assert.True(Change(Ari) > 3 * Change(Bel));

        // How much the colours of a card change against each other while it leans a little.
        float Change(CardDefinition card)
        {
            var (surface, image) = NewSurface(630, 880);
            surface.Bind(card, hidden: false);
            surface.SetFlip(9);
            using var leaning = Renderer.Capture();
            // Blue minus red cancels a change of brightness common to both, leaving shifts of hue.
            // The 30 samples run from x 760 to 1137, inside the card.
            var tones = Enumerable.Range(0, 30).Select(i => leaning.Pixel(760 + i * 13, 700)).Select(color => color.B - color.R).ToList();
            // Removed so that the next card is not measured with this one still on the screen.
            image.Node.Destroy();
            // The small addend sets a floor: if the plain card does not change at all, the foil
            // must still vary by more than 0.002.
            return tones.Max() - tones.Min() + 0.001f;
        }
    }

    [Fact]
    public void Every_finish_has_its_program()
    {
        foreach (var finish in Enum.GetValues<FoilKind>())
            foreach (var turns in new[] { false, true })
                Assert.NotNull(CardShaders.Rigid(finish, turns));
    }

    (CardSurface25D Surface, Picture Image) NewSurface(float width, float height)
    {
        var image = new Node("Image", Screen) { Size = new(width, height) }.Add<Picture>(picture =>
            picture.Sprite = new(Texture.Paint(8, 8, canvas => canvas.Clear(new SkiaSharp.SKColor(235, 120, 90)))));
        var surface = image.Node.Add<CardSurface25D>();
        surface.Setup(image, null);
        return (surface, image);
    }

    static Node BodyOf(Picture image) => image.Node.Child("CardRigid3D")!;
}
