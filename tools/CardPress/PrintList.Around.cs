/*
 * Lists the pictures that are not single cards, plus the text files that go with them, for the
 * program's two ways of running. The methods draw nothing: each yields Sheets, pairing a path and
 * size with a delegate that paints once the press or the contact sheet calls it. For gathers the
 * private lists for printing, while Portraits and ThemePictures serve only the side-by-side view.
 * A Sheet's key decides whether an earlier picture can stand, so it must cover all content that
 * its delegate reads; changes to the code itself reach every Key through Hand.
 */
using System.Text;
using System.Text.Json;
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Around;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;
using VeskaTcg.Tools.CardPress.Themes;

namespace VeskaTcg.Tools.CardPress;

static partial class PrintList
{
    /// <summary>What lies on the table beside the cards.</summary>
    static IEnumerable<Sheet> Table(Cast cast)
    {
        yield return new("cardback.jpg", CardFace.Width, CardFace.Height, Key("back"), Backs.Deck);
        yield return new("cheerback.png", CardFace.Width, CardFace.Height, Key("cheer back"), Backs.Cheer);
        foreach (var damage in new[] { 100, 50, 10 })
            yield return new($"ui/marker_{damage}.png", Tokens.Size, Tokens.Size, Key($"damage {damage}"), (easel, letterer) => Tokens.Damage(easel, letterer, damage));
        // The key holds the description of the talent's people, so an edited recipe redraws the
        // sleeve. The scene needs no place in it, being fixed in code that Hand already covers.
        foreach (var (file, talent, scene) in new[] { ("poscavel-vol8.jpg", "Arkenvo Poscavel", "night"), ("rulquinel-vol29.png", "Rulquinel Fiskaren", "galaxy"), ("dolu-vol35.png", "DOLu", "meadow") })
            yield return new($"ui/sleeves/{file}", CardFace.Width, CardFace.Height, Key(file, cast.Describe(cast.On(talent))), (easel, _) => Sleeve.Draw(easel, cast.On(talent)[0], scene));
        foreach (var (name, gesture, colour) in new[] { ("rock", Gesture.Fist, 0xFFE0566Au), ("paper", Gesture.Wave, 0xFF3F8FD8u), ("scissors", Gesture.Peace, 0xFFF0B030u) })
            yield return new($"EffectRps/hand_{name}.png", 512, 512, Key(name), (easel, _) => HandSigns.Draw(easel, gesture, new SKColor(colour)));
        yield return new("ui/home/logo.png", Logo.Width, Logo.Height, Key("logo"), Logo.Draw);
        yield return new("ui/versus.png", Logo.VersusSize, Logo.VersusSize, Key("versus"), (easel, _) => Logo.Versus(easel));
        yield return new("ui/menu_bg.png", Hall.Width, Hall.Height, Key("hall"), (easel, _) => Hall.Draw(easel));
        // This banner belongs to no talent, so it gets an empty list of people and a star where
        // Belongings passes a talent's emblem.
        yield return new("UI/sp_oshi_used.png", OshiBanner.Width, OshiBanner.Height, Key("banner"), (easel, letterer) => OshiBanner.Draw(easel, letterer, [], "star"));
    }

    /// <summary>The tutorial's pictures, on which cards of the start decks are played.</summary>
    static IEnumerable<Sheet> Tutorial(Cast cast, List<PrintedCard> cards)
    {
        // Props hands back a function, not finished props, because sheets are drawn on several
        // threads and each needs props bound to its own easel and letterer.
        var (props, key) = Props(cast, cards);
        return Lessons.Names.Select(name => new Sheet($"ui/tutorial/{name}.jpg", Lessons.Width, Lessons.Height, key, (easel, letterer) =>
            new Lessons(easel, letterer, props(easel, letterer)).Draw(name)));
    }

    /// <summary>The home's pictures.</summary>
    static IEnumerable<Sheet> Home(Cast cast, List<PrintedCard> cards)
    {
        var (props, key) = Props(cast, cards);
        // All posters carry one key, so a change to any start deck card or recipe redraws them
        // all. They stay apart in the ledger and the store because both also go by path.
        return Posters.All.Select(poster => new Sheet($"ui/home/{poster.Name}.jpg", poster.Width, Posters.Height, key, (easel, letterer) =>
            poster.Draw(new(easel, letterer, cast, props(easel, letterer)))));
    }

    static (Func<Easel, Letterer, CardProps> Props, string Key) Props(Cast cast, List<PrintedCard> cards)
    {
        // Rows without a card number drop out here, which is what lets the dictionary below use
        // the number as its key.
        var shown = cards.Where(card => card.Definition.CardNumber is { } number && (number.StartsWith("qSD0") || number.StartsWith("qY0"))).ToList();
        // Several rows may share a number. The first one wins, and without DistinctBy the second
        // would make ToDictionary throw.
        var byNumber = shown.DistinctBy(card => card.Definition.CardNumber).ToDictionary(card => card.Definition.CardNumber!);
        return ((easel, letterer) => new(easel, letterer, cast, byNumber), Key([.. byNumber.Values.Select(card => card.Ingredients), cast.Describe(cast.All)]));
    }

    /// <summary>
    /// The checks run only while For spreads this sequence into its list. A bad product therefore
    /// ends the program with a message before any picture is drawn.
    /// </summary>
    static IEnumerable<Sheet> Products(string content, Cast cast, List<PrintedCard> cards) => Product.Load(content).Select(product =>
    {
        // The image path is later joined to the output folder, so its form is checked first:
        // "ui/products/deck-1.jpg" passes, "../deck-1.jpg" does not.
        if (!ProductPath().IsMatch(product.Image)) throw new InvalidDataException($"Product {product.Code} names a picture outside the products' folder: {product.Image}");
        // Product and cards are tied by title alone, and the match is exact: a difference in case
        // or spacing leaves the product without cards and stops the run.
        var shown = cards.Where(card => card.Definition.Expansion == product.Title).DistinctBy(card => card.Definition.CardNumber).ToList();
        if (shown.Count == 0) throw new InvalidDataException($"No card's expansion is \"{product.Title}\", the title of product {product.Code}.");
        var picture = new ProductPicture(product, cast, shown);
        return new Sheet(product.Image, ProductPicture.Width, ProductPicture.Height, Key(picture.Ingredients), picture.Draw);
    });

    /// <summary>What belongs to one talent: her playmat, her emblem and the banner of her SP skill.</summary>
    static IEnumerable<Sheet> Belongings(Recipe talent, Cast cast)
    {
        var slug = Slug(talent.Name);
        var people = cast.On(talent.Name);
        // One key serves all the sheets below, so it gathers what any of them takes from the
        // talent: slug, people, emblem and colour. A drawing that reads something more of her must
        // add it here, or old pictures would stay.
        var key = Key(slug, cast.Describe(people), talent.Emblem, cast.ColorOf(talent).ToString());
        yield return new($"ui/playmats/{slug}.jpg", Playmat.Width, Playmat.Height, key, (easel, _) => Playmat.Draw(easel, people, talent.Emblem, cast.ColorOf(talent)));
        yield return new($"ui/playmats/thumbs/{slug}.jpg", 400, 200, key, (easel, _) =>
        {
            // The thumbnail is the full playmat drawn smaller. Only the width sets the scale, so
            // 400 by 200 holds all of it just as long as a playmat is twice as wide as high.
            easel.Canvas.Scale(400f / Playmat.Width);
            Playmat.Draw(easel, people, talent.Emblem, cast.ColorOf(talent));
        });
        yield return new($"ui/oshi_symbols/{slug}.png", 128, 128, key, (easel, _) =>
            easel.At(64, 64, 0.58f, 0, () => Emblems.Jewel(easel, talent.Emblem, people[0].Outfit.Accent)));
        // The with expression makes a copy, so the frame shows the talent's own emblem while the
        // recipe shared with the other sheets keeps its value.
        yield return new($"ui/frames/{slug}.png", 1120, 420, key, (easel, _) => Skin.NameFrame(easel, people[0] with { Emblem = talent.Emblem }));
        yield return new($"UI/SpOshiMarkers/{slug}.png", OshiBanner.Width, OshiBanner.Height, key, (easel, letterer) =>
            OshiBanner.Draw(easel, letterer, people, talent.Emblem));
        yield return new($"UI/SpOshiMarkers/{slug}_ja.png", OshiBanner.Width, OshiBanner.Height, key, (easel, letterer) =>
            OshiBanner.Draw(easel, letterer, people, talent.Emblem, "SP推しスキル"));
    }

    /// <summary>Every talent on white, to judge her by; these are looked at and not printed.</summary>
    public static IEnumerable<Sheet> Portraits(string content) => Cast.Load(content).All.Where(talent => talent.Pair.Length == 0).Select(talent =>
        new Sheet($"portraits/{Slug(talent.Name)}", 560, 640, "", (easel, letterer) =>
        {
            easel.Canvas.Clear(new SKColor(0xE6, 0xEC, 0xF6));
            easel.At(280, 320, 1.2f, 0, () => new PortraitPainter(easel, talent, new Pose(0.3f, 2, Look.Smile)).Draw());
            letterer.Draw(easel.Canvas, talent.Name, 280, 626, Weight.Strong, 30, SKColors.Black, SKTextAlign.Center, SKColors.White, 5);
        }));

    /// <summary>What the talents' packs hold, to judge it by; the online service prints those.</summary>
    public static IEnumerable<Sheet> ThemePictures(string content) =>
        Theme.All(Cast.Load(content)).SelectMany(theme => theme.Pictures().Select(sheet => sheet with { Path = $"themes/{theme.Key}/{sheet.Path}" }));

    /// <summary>The lists that go with the pictures.</summary>
    public static IEnumerable<(string Path, string Text)> Lists(string content)
    {
        var names = Cast.Load(content).All.Select(talent => talent.Name).ToList();
        // One line per talent, slug and name with a tab between. The slug comes from the same
        // method as the playmat's file name, so the two agree.
        yield return ("ui/playmats/playmats.txt", string.Concat(names.Select(name => $"{Slug(name)}\t{name}\n")));
        yield return ("UI/Themes/BuiltinMolsmund/theme-info.json", """{"themes":[{"key":"KormalinMolsmund"}]}""");
        // The built-in theme has frames and buttons, and no illustrated sections.
        yield return ("UI/Themes/BuiltinMolsmund/Sections/manifest.json", """{"sections":[]}""");
        // Every pack describes itself, and every sleeve is in the game: these two lists have nothing to add.
        yield return ("UI/Themes/Approved/import-manifest.json", """{"themes":[]}""");
        yield return ("ui/cosmetics/sleeve-previews.txt", "");
        // The resource names repeat the paths that Belongings gives its banners, less ".png";
        // change both together.
        yield return ("UI/SpOshiMarkers/catalog.json", JsonSerializer.Serialize(new
        {
            Entries = names.Select(name => new
            {
                Talent = name,
                Resource = $"UI/SpOshiMarkers/{Slug(name)}",
                ResourceJa = $"UI/SpOshiMarkers/{Slug(name)}_ja",
                Source = "Card Press",
                CardIds = Array.Empty<int>(),
            }),
        }));
    }

    /// <summary>A name as the game writes it in file names.</summary>
    public static string Slug(string name)
    {
        // Letters and digits stay, in lower case; a run of spaces, hyphens and underscores becomes
        // one underscore; other characters vanish. "Dr. Mio - Star!" gives "dr_mio_star".
        var slug = new StringBuilder();
        foreach (var letter in name.ToLowerInvariant())
        {
            // The length test keeps an underscore from coming first, and also guards slug[^1],
            // which would throw on an empty builder.
            if (char.IsLetterOrDigit(letter))
                slug.Append(letter);
            else if (letter is ' ' or '-' or '_' && slug.Length > 0 && slug[^1] != '_')
                slug.Append('_');
        }

        // A name that ends in a separator still has one underscore to lose: "Mio -" has become
        // "mio_" by now.
        return slug.ToString().Trim('_');
    }
}
