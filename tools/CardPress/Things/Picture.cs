using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Scenes;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Things;

/// <summary>What a support card shows: its thing, in the paints of the talent it speaks of, or the people themselves.</summary>
sealed class Picture(Easel easel, Cast cast, PrintedCard card, SKColor kind)
{
    /// <summary>Everything besides the row that decides how a card looks.</summary>
    public static string Ingredients(Cast cast, PrintedCard card)
    {
        var (name, text) = (card.Name, card.Definition.AbilityText ?? "");
        return card.Definition.CardType == CardType.Support
            ? cast.Describe([.. cast.SpokenOf(name), .. cast.SpokenOf(text), .. cast.Troupe(name)]) + cast.ThingFor(name, card.Definition.SupportSubtype, card.Pick(8, 1000))
            : cast.Describe(cast.On(name));
    }

    /// <summary>Draws a portrait at a place and size.</summary>
    public delegate void FigureDrawer(float x, float y, float scale, Recipe recipe, Pose pose);

    Recipe? Owner { get; } = cast.SpokenOf(card.Name).FirstOrDefault() ?? cast.SpokenOf(card.Definition.AbilityText ?? "").FirstOrDefault();

    /// <summary>Paints for things that nobody owns.</summary>
    static readonly (SKColor Main, SKColor Accent)[] Sets =
    [
        (new(0x3F, 0x86, 0xD8), new(0xFF, 0xC2, 0x3C)), (new(0xE6, 0x5A, 0x78), new(0x5A, 0xC8, 0xD8)), (new(0x3F, 0xB0, 0x8C), new(0xF7, 0x8F, 0x5A)),
        (new(0x8E, 0x62, 0xD0), new(0xFF, 0xD2, 0x5C)), (new(0xF2, 0x9A, 0x36), new(0x4C, 0x7C, 0xD0)), (new(0x4A, 0x56, 0x80), new(0xF2, 0x6A, 0x92)),
    ];

    SKColor Main => Owner?.Outfit.Main ?? Sets[card.Pick(12, Sets.Length)].Main;

    SKColor Accent => Owner?.Outfit.Accent ?? Sets[card.Pick(12, Sets.Length)].Accent;

    string Emblem => Owner?.Emblem ?? Signs[card.Pick(13, Signs.Length)];

    static readonly string[] Signs = ["star", "heart", "spark", "diamond", "flower", "crown", "note", "bolt"];

    public void Draw(float width, float height, FigureDrawer figure)
    {
        var middle = height / 2;
        var subtype = card.Definition.SupportSubtype;
        var group = subtype == SupportSubtype.Event ? Company() : [];
        var scenes = group.Count > 0 ? Backdrop.Shows : subtype == SupportSubtype.Staff ? ["room", "city"] : Backdrop.Poses;
        new Backdrop(easel, width, 880, kind.Mix(Main, 0.25f), Accent, Emblem, card.Seed).Draw(scenes[card.Pick(4, scenes.Length)]);

        if (group.Count > 0)
        {
            Group(group, width, height, figure);
            return;
        }

        switch (subtype)
        {
            case SupportSubtype.Staff:
                var scale = height / 430;
                figure(width / 2, height - (210 * scale), scale, Extras.Stranger(card.Name), new Pose(0.4f, -3, Look.Smile, Gesture.Fist));
                break;
            case SupportSubtype.Mascot:
                Stand(width / 2, middle + 26, height / 290, () => Creature(Owner).Mascot(Kin() ?? Owner?.Ears ?? ""));
                break;
            case SupportSubtype.Fan:
                Stand((width / 2) - 165, middle + 20, height / 400, () => Creature(Owner).Fan());
                Stand((width / 2) + 165, middle + 20, height / 400, () => Creature(Owner).Fan());
                Stand(width / 2, middle + 40, height / 300, () => Creature(Owner).Fan());
                break;
            default:
                Thing(width, height, figure);
                break;
        }
    }

    /// <summary>The talents of an event: those of the unit it is named after, or those its text calls for.</summary>
    IReadOnlyList<Recipe> Company()
    {
        var troupe = cast.Troupe(card.Name);
        if (troupe.Count > 0)
            return troupe;
        var called = cast.On(card.Definition.AbilityText ?? "");
        return called.Count > 1 ? called : [];
    }

    /// <summary>The animal that a mascot's own name gives away.</summary>
    string? Kin()
    {
        (string Word, string Kin)[] animals = [("duck", "bird"), ("owl", "bird"), ("beetle", "dragon"), ("rabbit", "rabbit"), ("cat", "cat"), ("bear", "bear"), ("sheep", "sheep")];
        return animals.FirstOrDefault(animal => card.Name.Contains(animal.Word, StringComparison.OrdinalIgnoreCase)).Kin;
    }

    Creature Creature(Recipe? owner) => owner is null
        ? new Creature(easel, Main.Light(1.2f), SKColors.White, Accent, "star", card.Seed)
        : new Creature(easel, Coat(owner), owner.Hair.Tips ?? owner.Outfit.Second, owner.Outfit.Accent, owner.Emblem, card.Seed);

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
        var named = card.Definition.SupportSubtype == SupportSubtype.Event ? cast.SpokenOf(card.Name).FirstOrDefault() : null;
        var painter = new ThingPainter(easel, Main, Owner?.Outfit.Second ?? SKColors.White, Accent, Emblem);
        if (named is null)
        {
            Stand(width / 2, (height / 2) + 16, height / 255, () => painter.Draw(thing));
            return;
        }

        var scale = height / 430;
        figure((width / 2) - 90, height - (210 * scale), scale, named, Staging.PoseFor(card, named, Staging.ShotFor(card)) with { Gesture = Gesture.None, Turn = 0.6f, Flipped = false });
        Stand((width / 2) + 165, height - 140, 1.32f, () => painter.Draw(thing));
    }

    /// <summary>A thing on a soft shadow, with a rim of light around it.</summary>
    void Stand(float x, float y, float scale, Action draw)
    {
        easel.Glow(x, y, 190 * scale, SKColors.White.Fade(0.75f));
        using var shadow = SKImageFilter.CreateDropShadow(0, 9, 7, 7, kind.At(0.3f).Fade(0.45f));
        using var layer = new SKPaint { ImageFilter = shadow };
        easel.Canvas.SaveLayer(layer);
        easel.At(x, y, scale, 0, draw);
        easel.Canvas.Restore();
    }

    static void Group(IReadOnlyList<Recipe> troupe, float width, float height, FigureDrawer figure)
    {
        var people = troupe.Take(5).ToList();
        var scale = height / 430 * (people.Count > 3 ? 0.62f : people.Count > 1 ? 0.74f : 1);
        var gap = people.Count == 1 ? 0 : (width - 190) / (people.Count - 1);
        // Those at the sides stand behind, so they are drawn first.
        foreach (var i in Enumerable.Range(0, people.Count).OrderByDescending(i => Math.Abs(i - ((people.Count - 1) / 2f))))
        {
            var side = i - ((people.Count - 1) / 2f);
            figure((width / 2) + (side * gap), height - (205 * scale) - (MathF.Abs(side) * 26), scale, people[i], new Pose(-side * 0.35f, side * 3, (Look)(i % 3)));
        }
    }
}
