/*
 * Paints the picture of a support card: a backdrop, then a group of talents, a stranger, a mascot,
 * fans or a thing. Draw chooses by the card's subtype and hands people to the caller's
 * FigureDrawer, while creatures and things go through Stand, which gives them their cut-out
 * margin. Colours and emblem come from the owner, the first talent that the card's name or else
 * its text speaks of, with fixed sets for cards that have none. Ingredients describes the same
 * sources as text, so what Draw looks up and what it lists have to change together.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Things;

/// <summary>What a support card shows: its thing, in the paints of the talent it speaks of, or the people themselves.</summary>
sealed class Picture(Easel easel, Cast cast, PrintedCard card, SKColor kind)
{
    /// <summary>Everything besides the row that decides how a card looks.</summary>
    public static string Ingredients(Cast cast, PrintedCard card)
    {
        // A support card lists the talents of its name, text and troupe, and its thing, looked up
        // with the same Pick(8, 1000) as in Thing. Other cards depend on the talents in their name
        // alone.
        var (name, text) = (card.Name, card.Definition.AbilityText ?? "");
        return card.Definition.CardType == CardType.Support
            ? cast.Describe([.. cast.SpokenOf(name), .. cast.SpokenOf(text), .. cast.Troupe(name)]) + cast.ThingFor(name, card.Definition.SupportSubtype, card.Pick(8, 1000))
            : cast.Describe(cast.On(name));
    }

    /// <summary>Draws a portrait at a place and size.</summary>
    public delegate void FigureDrawer(float x, float y, float scale, Recipe recipe, Pose pose);

    /// <summary>
    /// The name goes before the text, which may speak of somebody else. Null when neither speaks of
    /// anyone; the paints below then fall back on the card's picks.
    /// </summary>
    Recipe? Owner { get; } = cast.SpokenOf(card.Name).FirstOrDefault() ?? cast.SpokenOf(card.Definition.AbilityText ?? "").FirstOrDefault();

    /// <summary>Paints for things that nobody owns.</summary>
    static readonly (SKColor Main, SKColor Accent)[] Sets =
    [
        (new(0x3F, 0x86, 0xD8), new(0xFF, 0xC2, 0x3C)), (new(0xE6, 0x5A, 0x78), new(0x5A, 0xC8, 0xD8)), (new(0x3F, 0xB0, 0x8C), new(0xF7, 0x8F, 0x5A)),
        (new(0x8E, 0x62, 0xD0), new(0xFF, 0xD2, 0x5C)), (new(0xF2, 0x9A, 0x36), new(0x4C, 0x7C, 0xD0)), (new(0x4A, 0x56, 0x80), new(0xF2, 0x6A, 0x92)),
    ];

    /// <summary>Words in a thing's name that say what colour it is.</summary>
    static readonly Dictionary<string, SKColor> ColourWords = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = new(0xF8, 0xF8, 0xFC),
        ["green"] = new(0x3C, 0xC0, 0x5A),
        ["red"] = new(0xE0, 0x3C, 0x48),
        ["blue"] = new(0x3C, 0x84, 0xE4),
        ["purple"] = new(0x92, 0x5A, 0xD6),
        ["yellow"] = new(0xFA, 0xCC, 0x30),
        ["amethyst"] = new(0x9C, 0x5C, 0xD8),
        ["cherry"] = new(0xE0, 0x2E, 0x52),
        ["porcelain"] = new(0xF4, 0xF6, 0xFC),
        ["snowflake"] = new(0xC8, 0xEA, 0xFC),
        ["gorgeous"] = new(0xF6, 0xC8, 0x48),
    };

    /// <summary>The colour that its name says, else its owner's.</summary>
    public SKColor Main => card.Name.Split(' ').FirstOrDefault(ColourWords.ContainsKey) is { } word ? ColourWords[word] : Owner?.Outfit.Main ?? Sets[card.Pick(12, Sets.Length)].Main;

    /// <summary>
    /// Uses the same pick as Main, so that a thing without an owner gets both colours from one
    /// pair. A colour word in the name changes Main and leaves this as it is.
    /// </summary>
    SKColor Accent => Owner?.Outfit.Accent ?? Sets[card.Pick(12, Sets.Length)].Accent;

    string Emblem => Owner?.Emblem ?? Signs[card.Pick(13, Signs.Length)];

    static readonly string[] Signs = ["star", "heart", "spark", "diamond", "flower", "crown", "note", "bolt"];

    public void Draw(float width, float height, FigureDrawer figure)
    {
        var middle = height / 2;
        var subtype = card.Definition.SupportSubtype;
        // An empty group means that nobody is to be shown, and an event then goes on to the switch
        // and ends in Thing.
        var group = subtype == SupportSubtype.Event ? Company() : [];
        var scenes = group.Count > 0 ? Backdrop.Concerts : subtype == SupportSubtype.Staff ? ["room", "city", "cafe", "stage", "sunset"] : Backdrop.Posters;
        var paint = card.InTurn(8, Backdrop.InksBehind(Main));
        // The backdrop goes first, because everything after it is laid on top.
        new Backdrop(easel, width, 880, paint, Accent, Emblem, card.Seed).Draw(card.InTurn(4, scenes));

        if (group.Count > 0)
        {
            Group(group, width, height, figure);
            return;
        }

        switch (subtype)
        {
            case SupportSubtype.Staff:
                // Sizes are thought out for a height of 540, where the scale is 1 and the figure's
                // point lies at 540 - 330 = 210.
                var scale = height / 540;
                var gesture = card.InTurn(1, [Gesture.Read, Gesture.Sip, Gesture.Wave, Gesture.Fist, Gesture.Hips]);
                figure(width / 2, height - (330 * scale), scale, Extras.Stranger(card.Name), new Pose(0.7f, -4, Look.Smile, gesture));
                break;
            case SupportSubtype.Mascot:
                // Picks of 0 to 4 become turns of -12, -6, 0, 6 and 12. The animal in the name
                // outranks the owner's ears, and an empty string lets Mascot choose by its seed.
                Stand(width / 2, middle + 40, height / 290, sketch => sketch.At(0, 0, 1, (card.Pick(18, 5) - 2) * 6, () => Creature(sketch, Owner).Mascot(Kin() ?? Owner?.Ears ?? "")));
                break;
            case SupportSubtype.Fan:
                Stand(width / 2, middle + 40, height / 300, sketch =>
                {
                    var fan = Creature(sketch, Owner);
                    // Stand scales by height / 300, so 46000 / height lands about 153 units from
                    // the middle at any height. The two at the sides come first, and the one in
                    // front overlaps them.
                    sketch.BothSides(() => sketch.At(46000 / height, -16, 0.72f, 10, () => fan.Fan(Owner?.Ears ?? "")));
                    fan.Fan(Owner?.Ears ?? "");
                });
                break;
            default:
                Thing(width, height, figure);
                break;
        }
    }

    /// <summary>The talents of an event: those of the unit it is named after, or those its text calls for.</summary>
    IReadOnlyList<Recipe> Company()
    {
        // The unit in the name wins over the text, however many talents the text calls for.
        var troupe = cast.Troupe(card.Name);
        if (troupe.Count > 0)
            return troupe;
        var called = cast.On(card.Definition.AbilityText ?? "");
        // One talent alone is no company: the event then shows its thing.
        return called.Count > 1 ? called : [];
    }

    /// <summary>The animal that a mascot's own name gives away.</summary>
    string? Kin()
    {
        (string Word, string Kin)[] animals = [("duck", "bird"), ("owl", "bird"), ("beetle", "dragon"), ("rabbit", "rabbit"), ("cat", "cat"), ("bear", "bear"), ("sheep", "sheep")];
        // The first match in the list decides, so a name with both a duck and a cat gives a bird.
        // Without a match the default pair has a null Kin, and the caller moves on to the owner's
        // ears.
        return animals.FirstOrDefault(animal => card.Name.Contains(animal.Word, StringComparison.OrdinalIgnoreCase)).Kin;
    }

    /// <summary>
    /// Without an owner the coat is a lightened Main with white as second colour. With one, the
    /// tips of her hair go before her outfit's second colour, where she has tips.
    /// </summary>
    Creature Creature(Easel sketch, Recipe? owner) => owner is null
        ? new Creature(sketch, Main.Light(1.2f), SKColors.White, Accent, "star", card.Seed)
        : new Creature(sketch, Coat(owner), owner.Hair.Tips ?? owner.Outfit.Second, owner.Outfit.Accent, owner.Emblem, card.Seed);

    /// <summary>One of her paints, so that two mascots of one talent are kin and not twins.</summary>
    SKColor Coat(Recipe owner) => card.Pick(17, 4) switch
    {
        0 => owner.Outfit.Main,
        1 => owner.Outfit.Accent.Light(1),
        _ => owner.Hair.Color,
    };

    void Thing(float width, float height, FigureDrawer figure)
    {
        var thing = cast.ThingFor(card.Name, card.Definition.SupportSubtype, card.Pick(8, 1000));
        // Only an event whose own name speaks of a talent shows her beside the thing; an owner
        // found through the text lends her paints and nothing more.
        var named = card.Definition.SupportSubtype == SupportSubtype.Event ? cast.SpokenOf(card.Name).FirstOrDefault() : null;
        if (named is null)
        {
            Stand(width / 2, (height / 2) + 16, height / 255, Paint);
            return;
        }

        var scale = height / 430;
        // She keeps the pose that Staging gives her, but with idle hands, turned and never
        // flipped, since the thing is always on her right.
        figure((width / 2) - 90, height - (210 * scale), scale, named, Staging.PoseFor(card, named, Staging.ShotFor(card)) with { Gesture = Gesture.None, Turn = 0.6f, Flipped = false });
        // Comes after her, so it may overlap her. Its size stays at 1.32, while hers follows the
        // height.
        Stand((width / 2) + 165, height - 140, 1.32f, Paint);

        void Paint(Easel sketch) => new ThingPainter(sketch, Main, Owner?.Outfit.Second ?? SKColors.White, Accent, Emblem).Draw(thing);
    }

    /// <summary>A thing with a white margin, as if cut out and stuck on.</summary>
    void Stand(float x, float y, float scale, Action<Easel> draw)
    {
        // Recorded once because it is used twice, for the cut-out and for itself. The sketch has
        // the size of the whole card, so x and y mean the same in both.
        using var thing = Easel.Sketch(CardFace.Width, CardFace.Height, sketch => sketch.At(x, y, scale, 0, () => draw(sketch)));
        // Has to come before the thing, which would otherwise lie under its own margin.
        Shadow.Cutout(easel.Canvas, thing, CardFace.Width, CardFace.Height, kind.At(0.6f));
        easel.Canvas.DrawPicture(thing);
    }

    static void Group(IReadOnlyList<Recipe> troupe, float width, float height, FigureDrawer figure)
    {
        // At most five fit; the rest of a larger troupe is left out.
        var people = troupe.Take(5).ToList();
        var scale = height / 430 * (people.Count > 3 ? 0.62f : people.Count > 1 ? 0.7f : 0.86f);
        // One person needs no gap, and the test also avoids dividing by zero. At a width of 700,
        // five stand 510 / 4 = 127.5 apart, while two would get 510 and are held to 300.
        var gap = people.Count == 1 ? 0 : Math.Min((width - 190) / (people.Count - 1), 300);
        // Those at the sides stand behind, so they are drawn first.
        foreach (var i in Enumerable.Range(0, people.Count).OrderByDescending(i => Math.Abs(i - ((people.Count - 1) / 2f))))
        {
            // Distance from the middle in places: -2 to 2 for five people, -0.5 and 0.5 for two.
            // An even number has nobody at 0.
            var side = i - ((people.Count - 1) / 2f);
            // Above three people only the one in the middle gestures, so among four nobody does.
            // Up to three take turns: Peace, Wave, Peace.
            var gesture = people.Count > 3 && side != 0 ? Gesture.None : i % 2 == 0 ? Gesture.Peace : Gesture.Wave;
            var pose = new Pose(side == 0 ? 0 : 0.6f, MathF.Abs(side) * -3, (Look)(i % 3), gesture, Flipped: side > 0);
            // Each place away from the middle stands 26 units higher, which reads as further back:
            // the outermost of five are 52 up.
            figure((width / 2) + (side * gap), height - (275 * scale) - (MathF.Abs(side) * 26), scale, people[i], pose);
        }
    }
}
