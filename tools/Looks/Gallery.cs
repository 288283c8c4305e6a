/*
 * Draws a sample of what the platform offers in six titled panels: texts, alignments, pictures,
 * solids, layouts and controls. Build makes the canvas and hands each panel to the method that
 * fills it. Those methods place their samples with Write for labels and Show for pictures, both
 * measured from the upper-left corner of the parent. Several panels share one painted test
 * picture, which Art makes on first use. The solids also need the Foil shader and the Slab mesh,
 * which are created with the class's static fields.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tools.Looks;

/// <summary>Shows everything that the platform can draw, so that a look tells whether it still does.</summary>
static partial class Gallery
{
    public const string Name = "Gallery";

    static readonly Color Gold = new(0.93f, 0.80f, 0.45f);
    static readonly Color Night = new(0.05f, 0.06f, 0.12f);

    public static void Build()
    {
        var root = new Node("Gallery");
        root.Add<Canvas>();
        new Node("Background", root).Stretch().Add<Picture>(picture => picture.Color = Night);

        // The panels form three columns and two rows with gaps of 20, ending at 1900 to the right
        // and 1060 below. A larger panel would run into its neighbour.
        Texts(Panel(root, "Texts", 20, 20, 610, 500));
        Alignments(Panel(root, "Nine alignments, best fit", 20, 540, 610, 520));
        Pictures(Panel(root, "Pictures", 650, 20, 610, 500));
        Solids(Panel(root, "In space", 650, 540, 610, 520));
        Layouts(Panel(root, "Layouts, groups, clip", 1280, 20, 620, 500));
        Controls(Panel(root, "Controls", 1280, 540, 620, 520));
    }

    /// <summary>A framed part of the screen, counted from the upper-left corner.</summary>
    static Node Panel(Node root, string title, float left, float top, float width, float height)
    {
        // Callers count top downwards, but the platform's y grows upwards, hence the minus; Write
        // and Show do the same.
        var panel = new Node(title, root).Place(Anchor.TopLeft, new(left, -top), new(width, height));
        panel.Add<Picture>(picture =>
        {
            picture.Sprite = SoftShape.Rectangle(14);
            picture.Type = PictureType.Sliced;
            picture.Color = new(0.1f, 0.12f, 0.2f);
        });
        var frame = new Node("Frame", panel).Stretch();
        frame.Add<Picture>(picture =>
        {
            picture.Sprite = SoftShape.Frame(14, 1.5f);
            picture.Type = PictureType.Sliced;
            picture.Color = Gold.WithAlpha(0.6f);
        });
        Write(panel, title, 20, 14, width - 40, 30, label => (label.FontSize, label.Bold, label.Color) = (22, true, Gold));
        return panel;
    }

    /// <summary>
    /// The defaults are set first and the caller's action runs last, so it can override the text,
    /// colour and pointer setting.
    /// </summary>
    static Label Write(Node parent, string text, float left, float top, float width, float height, Action<Label>? more = null) =>
        new Node("Text", parent).Place(Anchor.TopLeft, new(left, -top), new(width, height)).Add<Label>(label =>
        {
            label.Text = text;
            label.Color = new(0.96f, 0.93f, 0.86f);
            label.PointerTarget = false;
            more?.Invoke(label);
        });

    /// <summary>
    /// Sets nothing but the place; sprite, type and colour are left to the caller's action.
    /// </summary>
    static Picture Show(Node parent, float left, float top, float width, float height, Action<Picture> more) =>
        new Node("Picture", parent).Place(Anchor.TopLeft, new(left, -top), new(width, height)).Add(more);

    static void Texts(Node panel)
    {
        Write(panel, "¿Qué carta juegas? ¡Añade un ánimo, pingüino! ÁÉÍÓÚÑ", 20, 60, 570, 30);
        Write(panel, "Choose a member, then attack: quick brown fox 0123456789", 20, 92, 570, 30, label => label.FontSize = 20);
        Write(panel, "推しメンバーを選んでください。デッキから「カード」を３枚引く。", 20, 124, 570, 30, label => label.FontSize = 20);
        Write(panel, "✔ ✘ ◇ ● ↗ ∞ − ◀ ▶ × ★ ♪ → ·", 20, 158, 570, 40, label => label.FontSize = 28);
        // The last words hold a bare < and > that belong to no tag and should appear as written,
        // beside tags that are nested and one that stands for a picture.
        Write(panel, "<b>Bold</b>, <color=#7ED47E>green</color>, <size=32>large</size>, <b><color=#F0A860>both</color></b>, a picture <quad size=24 width=1.5 /> in the line, and 1 < 2 > 0",
            20, 204, 570, 70, label => label.FontSize = 22);
        // There are no spaces to break at, so the wrapping has to follow the rules for Japanese;
        // the brackets and commas are there to test the line starts.
        Write(panel, "長い日本語の文章は、単語の間に空白がなくても、行の終わりで正しく折り返されます。「括弧」や句読点は、行の頭に来ません。",
            20, 276, 270, 130, label => label.FontSize = 18);
        // The height of 85 must stay too small for this text at size 18, or nothing would be left
        // out at its end.
        Write(panel, "A long English text wraps between its words, and whatever does not fit into the rectangle is left out at its end, line by line, so nothing hangs below.",
            310, 276, 270, 85, label => label.FontSize = 18);
        var outlined = Write(panel, "Outline 輪郭", 20, 420, 280, 50, label => label.FontSize = 36);
        // With y growing upwards, the offset (2, -2) points right and down, as does the shadow's
        // (4, -4).
        outlined.Node.Add<Outline>(outline => (outline.Color, outline.Offset) = (new(0.7f, 0.1f, 0.2f), new(2, -2)));
        var shaded = Write(panel, "Shadow 影", 310, 420, 280, 50, label => label.FontSize = 36);
        shaded.Node.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (new(0.2f, 0.5f, 1, 0.8f), new(4, -4)));
    }

    static void Alignments(Node panel)
    {
        foreach (var alignment in Enum.GetValues<TextAlignment>())
        {
            // Takes the enum's values as 0 to 8, row by row. Value 5 gives column 2 and row 1, so
            // its cell starts at 406 from the left and 152 from the top.
            var (column, row) = ((int)alignment % 3, (int)alignment / 3);
            Show(panel, 20 + column * 193, 60 + row * 92, 184, 84, picture => picture.Color = new(1, 1, 1, 0.07f));
            Write(panel, $"{alignment}\nñ 漢", 20 + column * 193, 60 + row * 92, 184, 84, label => (label.FontSize, label.Alignment) = (18, alignment));
        }
        // The same rectangle and the same size limits, 10 to 44, for three lengths of text: the
        // size chosen is all that should differ.
        var texts = new[] { "Short", "Habilidad de Escenario Oshi", "A text that is so long that only a small size lets it fit in here at all" };
        for (var i = 0; i < texts.Length; i++)
        {
            Show(panel, 20 + i * 193, 350, 184, 60, picture => picture.Color = new(1, 1, 1, 0.07f));
            Write(panel, texts[i], 20 + i * 193, 350, 184, 60,
                label => (label.BestFit, label.MinSize, label.MaxSize, label.Alignment) = (true, 10, 44, TextAlignment.MiddleCenter));
        }
        // The rectangle is just 100 wide, so the text has to run past it instead of wrapping.
        Write(panel, "Overflowing to the side, whatever the width of the rectangle may be", 20, 430, 100, 30,
            label => (label.FontSize, label.HorizontalOverflow) = (18, HorizontalOverflow.Overflow));
    }

    static void Pictures(Node panel)
    {
        var art = Art();
        // 126 by 176 is a fifth of the art's 630 by 880, so this one is undistorted.
        Show(panel, 20, 60, 126, 176, picture => picture.Sprite = art);
        Show(panel, 160, 60, 126, 176, picture => (picture.Sprite, picture.Color) = (art, new(1, 0.5f, 0.5f)));
        // In a square of 176 the kept proportion should leave a picture 126 wide; without
        // PreserveAspect it would be stretched.
        Show(panel, 300, 60, 176, 176, picture => (picture.Sprite, picture.PreserveAspect) = (art, true));
        // Cuts a region of 315 by 440 out of the texture, which is half its width and half its
        // height.
        Show(panel, 490, 60, 100, 80, picture => picture.Sprite = new(art.Texture, new(0, 440, 315, 440)));
        Show(panel, 490, 156, 100, 80, picture => (picture.Sprite, picture.Type, picture.FillAmount) = (art, PictureType.Filled, 0.6f));

        var frame = SoftShape.Frame(20, 6);
        Show(panel, 20, 260, 270, 90, picture => (picture.Sprite, picture.Type, picture.Color) = (frame, PictureType.Sliced, Gold));
        Show(panel, 310, 260, 120, 90, picture => (picture.Sprite, picture.Type, picture.PixelsPerUnitMultiplier) = (frame, PictureType.Sliced, 2));
        Show(panel, 450, 260, 140, 20, picture => (picture.Sprite, picture.Type) = (frame, PictureType.Sliced));
        // This dim picture is the track for the next one, which has the same rectangle and is
        // filled to 0.7.
        Show(panel, 450, 300, 140, 20, picture => picture.Color = new(1, 1, 1, 0.15f));
        Show(panel, 450, 300, 140, 20, picture => (picture.Type, picture.FillAmount, picture.Color) = (PictureType.Filled, 0.7f, new(0.3f, 0.8f, 0.5f)));

        Show(panel, 20, 370, 170, 110, picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(10, 16), PictureType.Sliced, new(0.24f, 1, 0.36f)));
        // Inset by 20 on each side of the soft shape before it, so the glow remains visible round
        // a dark middle.
        Show(panel, 40, 390, 130, 70, picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(10), PictureType.Sliced, Night));
        new Node("Rays", panel).Place(Anchor.TopLeft, new(210, -370), new(110, 110)).Add<Rays>();
        var turned = Show(panel, 380, 380, 80, 80, picture => picture.Color = Gold);
        // The pivot goes to the centre so that the square turns about its middle.
        turned.Node.Pivot = Anchor.Center;
        turned.Node.Rotation = Rotation.Z(20);
        turned.Node.Add<Outline>(outline => (outline.Color, outline.Offset) = (Color.White, new(2, -2)));
    }

    static void Solids(Node panel)
    {
        var art = Art();
        // Covers the front, two slanted views, the back at 180 and a turn to the other side.
        float[] turns = [0, 35, 70, 180, -45];
        for (var i = 0; i < turns.Length; i++)
        {
            var place = new Node("Card", panel).Place(Anchor.Center, new(-230 + i * 115, 90), new(63, 88));
            // The slab is modelled at 63 by 88, so the scale of 1.7 makes it about 107 wide, which
            // fits the step of 115.
            place.Scale = new(1.7f);
            place.Rotation = Rotation.Euler(12, turns[i], 0);
            place.Add<Solid>(solid => (solid.Mesh, solid.Artwork, solid.Material) = (Slab, art.Texture, new(Foil)));
        }
        for (var i = 0; i < 4; i++)
        {
            var card = new Node("Card", panel).Place(Anchor.Center, new(-210 + i * 140, -110), new(126, 176));
            // The four pictures are turned by -60, -20, 20 and 60. The text is a child of the
            // picture, so it has to turn along with it.
            card.Rotation = Rotation.Euler(0, -60 + i * 40, 0);
            card.Add<Picture>(picture => picture.Sprite = art);
            Write(card, "Veska カード", 8, 140, 110, 30, label => (label.FontSize, label.Color, label.Alignment) = (16, Color.White, TextAlignment.MiddleCenter));
        }
    }

    static void Layouts(Node panel)
    {
        var row = new Node("Row", panel).Place(Anchor.TopLeft, new(20, -60), new(580, 60));
        // Four cells share the 580 that the row has: less three gaps of 10, each gets 137.5.
        row.Add<RowLayout>(layout => (layout.Spacing, layout.ControlWidth, layout.ControlHeight, layout.ExpandWidth, layout.ExpandHeight) = (10, true, true, true, true));
        for (var i = 0; i < 4; i++)
            new Node("Cell", row).Add<Picture>(picture => picture.Color = Color.FromHsv(i / 8f, 0.6f, 0.8f));

        var column = new Node("Column", panel).Place(Anchor.TopLeft, new(20, -140), new(280, 10));
        column.Add<ColumnLayout>(layout => (layout.Spacing, layout.Padding, layout.ControlWidth, layout.ControlHeight) = (8, new(10), true, true));
        // Replaces the height of 10 given above with what the three texts, their gaps and the
        // padding need.
        column.Add<ContentFit>();
        column.Add<Picture>(picture => picture.Color = new(1, 1, 1, 0.08f));
        foreach (var text in new[] { "Its height comes from its texts.", "La altura la dan los textos, también los que ocupan dos líneas.", "高さは文章から決まります。" })
            new Node("Line", column).Add<Label>(label => (label.Text, label.FontSize) = (text, 18));

        var grid = new Node("Grid", panel).Place(Anchor.TopLeft, new(320, -140), new(280, 130));
        // Five cells of 50 with four gaps of 7 take 278 of the 280, and a sixth would not fit. The
        // 13 cells thus make rows of 5, 5 and 3, which are 122 high.
        grid.Add<GridLayout>(layout => (layout.CellSize, layout.Spacing) = (new(50, 36), new(7, 7)));
        for (var i = 0; i < 13; i++)
            new Node("Cell", grid).Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(6), PictureType.Sliced, Color.FromHsv(0.5f + i / 30f, 0.5f, 0.9f)));

        var clip = new Node("Clip", panel).Place(Anchor.TopLeft, new(20, -340), new(180, 130));
        clip.Add<Clip>();
        clip.Add<Picture>(picture => picture.Color = new(1, 1, 1, 0.08f));
        // Reaches 80 past the clip's right edge and 110 below it even before it is turned, so the
        // clipping has something to cut.
        Show(clip, 60, 40, 200, 200, picture => picture.Sprite = Art()).Node.Rotation = Rotation.Z(-15);

        for (var i = 0; i < 3; i++)
        {
            var group = new Node("Group", panel).Place(Anchor.TopLeft, new(230 + i * 120, -340), new(100, 130));
            // Alpha is 1, 0.65 and 0.3, and the caption below computes the same steps as 100, 65
            // and 30 %; change both together.
            group.Add<Group>(fade => fade.Alpha = 1 - i * 0.35f);
            Show(group, 0, 0, 100, 100, picture => picture.Sprite = Art());
            Write(group, $"{100 - i * 35} %", 0, 104, 100, 26, label => (label.FontSize, label.Alignment) = (18, TextAlignment.MiddleCenter));
        }
    }

    /// <summary>
    /// Painted on the first call and kept in the field, so later calls return the same sprite and
    /// texture.
    /// </summary>
    static Sprite Art() => art ??= new(Texture.Paint(630, 880, canvas =>
    {
        using var paint = new SkiaSharp.SKPaint { IsAntialias = true };
        // 22 bands of 40 cover the height of 880 exactly, with hues from 0 to 336.
        for (var i = 0; i < 22; i++)
        {
            paint.Color = SkiaSharp.SKColor.FromHsv(i * 16, 55, 85);
            canvas.DrawRect(0, i * 40, 630, 40, paint);
        }
        paint.Color = SkiaSharp.SKColors.White;
        canvas.DrawCircle(315, 300, 180, paint);
        // Must come after the bands and the circle, which are filled; from here on the paint draws
        // outlines.
        paint.IsStroke = true;
        paint.StrokeWidth = 24;
        // A stroke of 24 lies half on each side of its path, so the inset of 12 puts the frame's
        // outer edge on the picture's edge: 12 + 606 + 12 = 630.
        canvas.DrawRect(12, 12, 606, 856, paint);
    }, "art"));

    static Sprite? art;

    /// <summary>
    /// Side 0 shows the artwork, 1 a plain blue and 2 a pale rim, the same numbers that MakeSlab
    /// stores in Uv2. Light falls from 1 for a face seen straight on to 0.6 edge on. The sheen is a
    /// diagonal band that shifts with the normal's x, so it wanders as the card turns. The max
    /// keeps pow from a negative base, and multiplying by alpha keeps the sheen off transparent
    /// parts.
    /// </summary>
    static readonly Shader Foil = new("gallery foil", """
        uniform shader _MainTex;
        uniform float _Side;
        uniform float3 _Normal;
        half4 main(float2 uv) {
            half4 face = _MainTex.eval(uv);
            if (_Side == 1) face = half4(0.15, 0.2, 0.45, 1);
            if (_Side == 2) face = half4(0.9, 0.9, 0.85, 1);
            float light = 0.6 + 0.4 * abs(_Normal.z);
            float sheen = 0.25 * pow(max(0, sin((uv.x + uv.y + _Normal.x) * 6.0)), 8.0);
            return half4(face.rgb * light + sheen * face.a, face.a);
        }
        """);

    static readonly Mesh Slab = MakeSlab();

    /// <summary>A thin box: front, back and four rims.</summary>
    static Mesh MakeSlab()
    {
        // The order matters: front and back come first, because the side number stored in Uv2 is
        // derived from the position in this array.
        Vector3[] normals = [-Vector3.UnitZ, Vector3.UnitZ, -Vector3.UnitX, Vector3.UnitX, -Vector3.UnitY, Vector3.UnitY];
        // Half the size on each axis, since corners run from -1 to 1: the slab is 63 by 88 by
        // 0.28.
        var half = new Vector3(31.5f, 44, 0.14f);
        var places = new List<Vector3>();
        var uv = new List<Vector2>();
        var triangles = new List<int>();
        foreach (var normal in normals)
        {
            // For the top and bottom rims the normal is parallel to Y, and a cross product with Y
            // would be zero, so Z serves as up.
            var up = normal.Y == 0 ? Vector3.UnitY : Vector3.UnitZ;
            // To the right for whoever looks at this side from outside.
            var right = Vector3.Cross(normal, up);
            // Each side gets its own four vertices, since corners shared between sides could not
            // have different normals and uv.
            var first = places.Count;
            foreach (var (x, y) in new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) })
            {
                // For the front, right is +X, so the corner (1, 1) becomes (31.5, 44, -0.14). For
                // the back, right is -X, which keeps its uv from being mirrored.
                places.Add((normal + right * x + up * y) * half);
                uv.Add(new((x + 1) / 2f, (y + 1) / 2f));
            }
            // Both triangles run clockwise as seen from outside; reversing one would turn it
            // inside out.
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        // With four vertices to a side, i / 4 is the side's index. Vertices 0 to 3 get 0, 4 to 7
        // get 1, and the limit of 2 gathers the four rims, vertices 8 to 23, under one number.
        return new("gallery slab", [.. places], [.. triangles])
        {
            Uv = [.. uv],
            Uv2 = [.. Enumerable.Range(0, places.Count).Select(i => new Vector2(Math.Min(i / 4, 2), 0))],
            Normals = [.. Enumerable.Range(0, places.Count).Select(i => normals[i / 4])],
        };
    }

    /// <summary>Triangles of its own, with a colour at every corner.</summary>
    sealed class Rays : Triangles
    {
        /// <summary>
        /// Draws twelve thin triangles round the centre, with gaps as wide as the rays. The radius
        /// comes from the width alone, so the node should be no lower than it is wide.
        /// </summary>
        protected override void Build(TriangleList shape)
        {
            var center = Node.Rect.Center;
            var radius = Node.Rect.Width / 2;
            for (var i = 0; i < 12; i++)
            {
                // A step is a 24th of a turn, or 15 degrees. Ray 1 spans steps 2 and 3, from 30 to
                // 45 degrees, and the next begins at 60.
                Vector2 At(float step) => center + radius * new Vector2(MathF.Cos(step * MathF.Tau / 24), MathF.Sin(step * MathF.Tau / 24));
                var color = Color.FromHsv(i / 12f, 0.7f, 1);
                // The triangle below counts on from this index, so the three vertices must be
                // added directly after one another.
                var middle = shape.AddVertex(center, color);
                shape.AddVertex(At(i * 2), color.WithAlpha(0.2f));
                shape.AddVertex(At(i * 2 + 1), color);
                shape.AddTriangle(middle, middle + 1, middle + 2);
            }
        }
    }
}
