/*
 * Lays out one or two oshi cards by the result of the match, with a pair of laurels when the
 * player has won. Show clears the node and passes each card's place, turn, size and tint to
 * AddCard, which builds a shadow and the art. The light and the laurel are painted in code on
 * first use and kept for later calls.
 */
using System.Numerics;
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>The two oshis at the end of a match: the player's in laurels, or behind the one who beat her, or both side by side.</summary>
sealed class ResultPodium : Component
{
    static readonly Vector2 CardSize = new(330, 461);
    static readonly Color Beaten = new(0.42f, 0.42f, 0.5f);

    /// <summary>A round light that fades from its middle.</summary>
    public static Sprite Light => field ??= new(Texture.Paint(256, 256, canvas =>
    {
        using var paint = new SKPaint { IsDither = true };
        paint.Shader = SKShader.CreateRadialGradient(
            new(128, 128), 128, [SKColors.White, SKColors.White.WithAlpha(70), SKColors.White.WithAlpha(0)], [0.1f, 0.55f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }, "result light"));

    /// <summary>The left branch of a wreath.</summary>
    static Sprite Laurel => field ??= new(Texture.Paint(440, 880, canvas =>
    {
        const int Pairs = 9;

        // The paths are drawn in units of 220 by 440, the size Show gives the laurel, on a texture
        // with twice as many pixels each way.
        canvas.Scale(2);
        using var stem = SKPath.ParseSvgPathData("M214 436C60 400 20 220 104 62");
        // The leaf's foot is at the origin and its length runs along x, so moving and turning the
        // canvas sets it on the stem by its foot.
        using var leaf = SKPath.ParseSvgPathData("M0 0C14 -20 48 -20 74 0C48 18 14 18 0 0Z");
        using var gold = new SKPaint { IsAntialias = true };
        // The stops at 0.5 and 0.52 nearly touch, which makes a sharp change of tone along the
        // middle of the leaf.
        gold.Shader = SKShader.CreateLinearGradient(new(0, -15), new(0, 14), [new(255, 243, 196), new(246, 205, 108), new(214, 158, 62), new(160, 106, 36)], [0, 0.5f, 0.52f, 1], SKShaderTileMode.Clamp);
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round, Color = new(214, 164, 76) };
        canvas.DrawPath(stem, line);
        using var along = new SKPathMeasure(stem);
        // Runs from the tip downwards, so lower leaves cover the feet of higher ones. It ends at
        // 1, which leaves the stem's foot bare.
        for (var i = Pairs; i > 0; i--)
        {
            along.GetPositionAndTangent(along.Length * i / Pairs, out var place, out var way);
            // The tip gets a single leaf straight along the stem, each other place a pair.
            foreach (var turn in i == Pairs ? [0] : new[] { -38, 34 })
            {
                canvas.Save();
                canvas.Translate(place);
                canvas.RotateDegrees(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + turn);
                // Leaves shrink towards the tip: 1.06 at the lowest pair, 0.74 at the tip.
                canvas.Scale(1.1f - 0.04f * i);
                canvas.DrawPath(leaf, gold);
                canvas.Restore();
            }
        }
    }, "laurel"));

    public void Show(CardDefinition? mine, CardDefinition? theirs, PlayerSide? winner)
    {
        // Clearing first lets Show be called again without piling up cards.
        Node.DestroyChildren();
        if (winner is null)
        {
            AddCard("Mine", mine, new(-172, -14), 5, 0.92f, Color.White);
            AddCard("Theirs", theirs, new(172, -14), -5, 0.92f, Color.White);
        }
        else if (winner == PlayerSide.Player)
        {
            // The left laurel keeps its scale of 1; the right one gets -1 across, which mirrors
            // the same sprite.
            foreach (var side in new[] { -1, 1 })
                new Node("Laurel", Node) { Position = new(side * 246, -12), Size = new(220, 440), Scale = new(-side, 1, 1) }
                    .Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (Laurel, false));
            AddCard("Mine", mine, new(0, 10), 0, 1, Color.White);
        }
        else
        {
            // Added before the winner's card, so that it lies behind that one.
            AddCard("Mine", mine, new(-200, -70), 11, 0.76f, Beaten);
            AddCard("Theirs", theirs, new(90, 4), -3, 1, Color.White);
        }
    }

    void AddCard(string name, CardDefinition? oshi, Vector2 place, float turn, float scale, Color tint)
    {
        // An unknown oshi leaves her place empty; the rest of the podium is still built.
        if (oshi is null) return;
        var card = new Node(name, Node) { Position = place, Size = CardSize * scale, Rotation = Rotation.Z(turn) };
        new Node("Shadow", card).Stretch(-26, -34, -26, -18).Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(22, 26), PictureType.Sliced, Color.Black.WithAlpha(0.6f), false));
        var art = new Node("Art", card).Stretch().Add<Picture>(picture => (picture.PreserveAspect, picture.Tint, picture.PointerTarget) = (true, tint, false));
        CardArtBinding.Bind(art, oshi, thumbnail: false, priority: 3);
    }
}
