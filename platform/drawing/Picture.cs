/*
 * Draws a sprite, or a plain coloured area when there is none, into the node's rectangle. Draw and
 * DrawCopy differ only in the colour and opacity they hand to DrawIn, which picks one of four
 * ways: a quad through the material's shader, a plain rectangle, a nine-slice mesh or a stretched
 * image. The two mesh ways share one cached mesh, rebuilt whenever its key no longer matches.
 * Measure and SliceEdges both turn border pixels into node units, so the size asked for and the
 * borders drawn follow the same scale.
 */
using System.Numerics;
using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>Shows a sprite in the node's rectangle; without one, a plain area in its colour.</summary>
public class Picture : Drawable, ISilhouette, ILayoutElement
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>
    /// Holds the last mesh from either DrawQuad or Slices. Whoever replaces it disposes the old one
    /// and stores the matching key in slicedFor.
    /// </summary>
    SKVertices? slices;
    (Sprite?, Rect, float, bool) slicedFor;
    /// <summary>
    /// Set only when Slices rebuilds the mesh, so it belongs to the key in slicedFor and may be
    /// read only after Slices has run.
    /// </summary>
    SKRect middle;

    public Sprite? Sprite
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            // Measure reads the sprite's size and border, so another sprite can change the layout.
            MarkLayout();
        }
    }

    public PictureType Type { get; set; }

    /// <summary>Keeps the sprite's own proportions, centred in the rectangle.</summary>
    public bool PreserveAspect { get; set; }

    /// <summary>Makes a nine-slice picture's border so many times thinner.</summary>
    public float PixelsPerUnitMultiplier { get; set; } = 1;

    /// <summary>Whether a nine-slice picture has a middle.</summary>
    public bool FillCenter { get; set; } = true;

    /// <summary>The share, from the left, that a filled picture shows.</summary>
    public float FillAmount { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Draws the picture through a shader of one's own.</summary>
    public Material? Material { get; set; }

    public override void Draw(SKCanvas canvas, float opacity) => DrawIn(canvas, opacity, Color * Tint);

    protected internal override Rect Reach => Material == Material.Nothing || Color.A * Tint.A <= 0 ? default : Node.Rect;

    /// <summary>
    /// A material may put out anything, a filled picture may leave part of its room bare, and kept
    /// proportions leave bars. The last two lines bind as "no sprite, or an opaque one that isn't
    /// fitted", so PreserveAspect counts only with a sprite.
    /// </summary>
    protected internal override bool IsOpaque =>
        Material is null && Color.A * Tint.A >= 1 && Type != PictureType.Filled
        && (Sprite is null || Sprite.Texture is { IsOpaque: true, IsReleased: false } && !PreserveAspect);

    protected internal override void Describe(ref HashCode look)
    {
        look.Add(Sprite);
        // DrawIn draws nothing once the texture is released, so the release alone has to change
        // the look.
        look.Add(Sprite?.Texture.IsReleased);
        look.Add((Type, FillAmount, PixelsPerUnitMultiplier));
        look.Add((PreserveAspect, FillCenter));
        // The material stays the same object while its values change; only its version shows that.
        look.Add((Material, Material?.Version));
    }

    /// <summary>
    /// The given colour replaces the picture's own, but the picture's alpha still fades the copy:
    /// at half alpha and full opacity the copy gets opacity 0.5.
    /// </summary>
    void ISilhouette.DrawCopy(SKCanvas canvas, float opacity, Color color) => DrawIn(canvas, opacity * Color.A * Tint.A, color);

    Wish ILayoutElement.Measure(Axis axis)
    {
        if (Sprite is not { } sprite) return new(0, 0);
        var border = sprite.Border;
        if (Type == PictureType.Sliced && border != default)
        {
            // Only the borders need room, since the middle may shrink to nothing. Borders of 20
            // and 20 pixels at 100 pixels per unit and a multiplier of 2 ask for 20. The floor of
            // 0.01 prevents a division by zero.
            var least = Units(sprite, axis == Axis.Horizontal ? border.X + border.Z : border.Y + border.W) / Math.Max(PixelsPerUnitMultiplier, 0.01f);
            return new(0, least);
        }
        return new(0, Units(sprite, axis == Axis.Horizontal ? sprite.Width : sprite.Height));
    }

    /// <summary>The part of the rectangle that the sprite covers when its proportions are kept.</summary>
    internal static Rect Fit(Rect room, float width, float height)
    {
        if (width <= 0 || height <= 0 || room.Width <= 0 || room.Height <= 0) return room;
        // The tighter axis decides. A 50 by 50 sprite in a room of 200 by 100 gets scale 2, so it
        // covers 100 by 100 with 50 left free on either side.
        var scale = Math.Min(room.Width / width, room.Height / height);
        var size = new Vector2(width, height) * scale;
        return new(room.Center - size / 2, size);
    }

    static float Units(Sprite sprite, float pixels) => pixels * 100 / sprite.PixelsPerUnit;

    void DrawIn(SKCanvas canvas, float opacity, Color color)
    {
        var room = Node.Rect;
        if (room.Width <= 0 || room.Height <= 0 || color.A * opacity <= 0) return;
        if (Sprite is { Texture.IsReleased: true } || Material == Material.Nothing) return;
        if (Material is { } material)
        {
            if (PreserveAspect && Sprite is { } shown) room = Fit(room, shown.Width, shown.Height);
            // Screen pixels for each pixel of the sprite: a room 100 wide on a canvas that
            // doubles, with a source 400 wide, gives 0.5. It relies on the node's matrix being on
            // the canvas already.
            var scale = Sprite is { } art ? canvas.TotalMatrix.MapVector(room.Width, 0).Length / art.Source.Width : 1;
            DrawQuad(canvas, room, Brush.Tinted(color, opacity, material.Shader(Sprite?.Texture ?? Texture.White, Brush.Gpu, scale)));
            return;
        }
        if (Sprite is not { } sprite)
        {
            if (Type == PictureType.Filled) room = room with { Width = room.Width * FillAmount };
            canvas.DrawRect(room.X, room.Y, room.Width, room.Height, Brush.Solid(color, opacity));
            return;
        }
        if (Type == PictureType.Sliced && sprite.Border != default)
        {
            // Without a graphics card a plain area costs a tenth of a stretched picture.
            var plainMiddle = sprite.IsWhiteInside && FillCenter && Brush.Gpu is null;
            // This call has to come first, because Slices also sets the middle that the next line
            // fills. The mesh then leaves that cell out, so it isn't painted twice.
            canvas.DrawVertices(Slices(sprite, room, FillCenter && !plainMiddle), SKBlendMode.Modulate, Brush.Tinted(color, opacity, sprite.Texture.Shader(Brush.Gpu)));
            if (plainMiddle) canvas.DrawRect(middle, Brush.Exact(color, opacity));
            return;
        }

        if (PreserveAspect) room = Fit(room, sprite.Width, sprite.Height);
        // Pictures are stored from the top down.
        canvas.Scale(1, -1);
        // The flip negates y, so the room's upper edge becomes the top: y 10 with height 30 gives
        // top -40 and bottom -10.
        var target = new SKRect(room.X, -room.Y - room.Height, room.X + room.Width, -room.Y);
        var source = sprite.Source;
        var whole = sprite.IsWhole;
        if (Type == PictureType.Filled && FillAmount < 1)
        {
            if (FillAmount <= 0) return;
            // Target and source are cut by the same share, so the picture is cropped and not
            // squeezed. At 0.25, a target 200 wide and a source 80 wide become 50 and 20.
            target.Right = target.Left + target.Width * FillAmount;
            source.Right = source.Left + source.Width * FillAmount;
            whole = false;
        }
        var texture = sprite.Texture;
        if (Brush.Perspective > 0 && Brush.Gpu is null)
        {
            texture = texture.ForScale(Brush.Perspective * target.Width / source.Width);
            // The source counts pixels of the full texture, so it has to shrink with the one
            // chosen: at half size, a left edge of 40 becomes 20.
            var (x, y) = (texture.Width / (float)sprite.Texture.Width, texture.Height / (float)sprite.Texture.Height);
            source = new(source.Left * x, source.Top * y, source.Right * x, source.Bottom * y);
        }
        var image = texture.Image(Brush.Gpu);
        if (whole) canvas.DrawImage(image, target, Smooth, Brush.Tinted(color, opacity));
        else canvas.DrawImage(image, source, target, Smooth, Brush.Tinted(color, opacity));
    }

    void DrawQuad(SKCanvas canvas, Rect room, SKPaint paint)
    {
        var uv = Sprite?.OuterUv ?? new(0, 0, 1, 1);
        if (slicedFor != (Sprite, room, 0, false) || slices is null)
        {
            slices?.Dispose();
            // Two lines each way make a single cell.
            slices = Grid([room.X, room.Max.X], [room.Y, room.Max.Y], [uv.X, uv.Z], [uv.Y, uv.W], center: true);
            slicedFor = (Sprite, room, 0, false);
        }
        canvas.DrawVertices(slices, SKBlendMode.Modulate, paint);
    }

    SKVertices Slices(Sprite sprite, Rect room, bool center)
    {
        var key = (sprite, room, PixelsPerUnitMultiplier, center);
        if (slices is not null && slicedFor == key) return slices;
        slices?.Dispose();
        slicedFor = key;
        var (x, y) = SliceEdges(sprite, room, PixelsPerUnitMultiplier);
        middle = new(x[1], y[1], x[2], y[2]);
        var (uv, border) = (sprite.OuterUv, sprite.Border);
        float width = sprite.Texture.Width, height = sprite.Texture.Height;
        // Borders are in texture pixels and become shares of the texture here: 16 of 64 moves the
        // cut by 0.25.
        return slices = Grid(x, y,
            [uv.X, uv.X + border.X / width, uv.Z - border.Z / width, uv.Z],
            [uv.Y, uv.Y + border.Y / height, uv.W - border.W / height, uv.W],
            center);
    }

    /// <summary>Where a nine-slice picture is cut. Borders that don't fit side by side shrink together.</summary>
    internal static (float[] X, float[] Y) SliceEdges(Sprite sprite, Rect room, float multiplier)
    {
        var border = sprite.Border * (100 / sprite.PixelsPerUnit / Math.Max(multiplier, 0.01f));
        // Each axis shrinks on its own. Borders of 20 and 20 in a width of 30 give 0.75, so both
        // become 15 and the inner cuts meet.
        var across = border.X + border.Z > room.Width ? room.Width / (border.X + border.Z) : 1;
        var up = border.Y + border.W > room.Height ? room.Height / (border.Y + border.W) : 1;
        return ([room.X, room.X + border.X * across, room.Max.X - border.Z * across, room.Max.X],
            [room.Y, room.Y + border.Y * up, room.Max.Y - border.W * up, room.Max.Y]);
    }

    static SKVertices Grid(float[] x, float[] y, float[] u, float[] v, bool center)
    {
        // Counts the rows as well, so all four arrays must have the same length.
        var columns = x.Length;
        var places = new SKPoint[columns * columns];
        var cuts = new SKPoint[places.Length];
        var corners = new List<ushort>();
        for (var row = 0; row < columns; row++)
            for (var column = 0; column < columns; column++)
            {
                var at = row * columns + column;
                places[at] = new(x[column], y[row]);
                cuts[at] = new(u[column], v[row]);
                // The last row and column only close the cells before them. With four lines each
                // way, cell 1, 1 is the middle of the nine.
                if (row == columns - 1 || column == columns - 1 || !center && row == 1 && column == 1) continue;
                int above = at + columns;
                // Two triangles sharing a diagonal: with four columns, the first cell is 0, 4, 5
                // and 0, 5, 1.
                corners.AddRange([(ushort)at, (ushort)above, (ushort)(above + 1), (ushort)at, (ushort)(above + 1), (ushort)(at + 1)]);
            }
        return SKVertices.CreateCopy(SKVertexMode.Triangles, places, cuts, null, [.. corners]);
    }
}
