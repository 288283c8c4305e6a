/*
 * Turns a printed card and its talent's recipe into a shot, a scene, a pose, clothes and the room
 * needed above her hair. The card's type, bloom level and tags select a fixed list, and
 * card.InTurn or card.Pick chooses within it; nothing is stored here between calls. ShotFor has to
 * run before PoseFor, which takes the shot. Dressed returns a recipe and leaves the given one
 * unchanged, so Headroom counts a hat that Dressed removed only if it is handed the undressed
 * recipe.
 */
using SkiaSharp;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Scenes;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>Decides how a talent appears on one of her cards, so that no two look alike and all look like her.</summary>
static class Staging
{
    /// <summary>
    /// Keyed by Recipe.Temper. PoseFor takes turns among all but the last look of a row, and a look
    /// listed twice fills two of those places. The first look also replaces Bliss and Laugh for
    /// eyes of two colours, so it must be neither of them.
    /// </summary>
    static readonly Dictionary<string, Look[]> Looks = new()
    {
        ["cheerful"] = [Look.Smile, Look.Laugh, Look.Wink, Look.Grin, Look.Bliss, Look.Sing],
        ["gentle"] = [Look.Smile, Look.Calm, Look.Bliss, Look.Smile, Look.Wink, Look.Sing],
        ["cool"] = [Look.Calm, Look.Proud, Look.Smile, Look.Calm, Look.Wink, Look.Sing],
        ["sly"] = [Look.Proud, Look.Wink, Look.Grin, Look.Smile, Look.Proud, Look.Laugh],
        ["proud"] = [Look.Proud, Look.Grin, Look.Laugh, Look.Smile, Look.Wink, Look.Sing],
        ["fierce"] = [Look.Grin, Look.Proud, Look.Laugh, Look.Pout, Look.Smile, Look.Sing],
        ["shy"] = [Look.Smile, Look.Surprise, Look.Pout, Look.Bliss, Look.Smile, Look.Sing],
        ["sleepy"] = [Look.Calm, Look.Smile, Look.Bliss, Look.Surprise, Look.Calm, Look.Proud],
    };

    /// <summary>She introduces herself. Neighbours in these lists differ most, for they end up in one deck.</summary>
    static readonly Shot[] Greetings =
    [
        new(Gesture.Wave, 270, -52, -4, 0.9f),
        new(Gesture.None, 170, 70, 13, -1.3f),
        new(Gesture.Cheer, 330, 0, 5, 0, Look.Laugh),
        new(Gesture.Hush, 215, -64, -9, 1.2f),
        new(Gesture.Hips, 385, 48, -5, -0.9f, Look.Proud),
        new(Gesture.Paws, 225, 0, 9, 0.3f),
        new(Gesture.Hail, 370, -60, -7, 0.8f),
        new(Gesture.Salute, 195, -66, 8, 0.6f, Look.Wink),
        new(Gesture.Treasure, 330, 56, 6, -0.7f),
        new(Gesture.TwoPeace, 235, 0, -10, -0.4f),
        new(Gesture.Fist, 300, -40, 7, 1.3f, Look.Grin),
    ];

    /// <summary>
    /// Her face stands 56 to 110 units off the middle here, against 70 at most in the other lists.
    /// </summary>
    static readonly Shot[] DaysOff =
    [
        new(Gesture.Hug, 365, 92, 5, -0.9f),
        new(Gesture.Salute, 230, -96, -9, 1.1f, Look.Wink),
        new(Gesture.Parasol, 345, -92, -4, -1.1f),
        new(Gesture.Sip, 275, 100, 4, -1.3f),
        new(Gesture.Hail, 385, -100, -9, 1, Look.Laugh),
        new(Gesture.None, 185, 110, -12, -1.5f),
        new(Gesture.Bouquet, 365, -90, 6, 1.1f),
        new(Gesture.Read, 335, 96, -5, -0.8f),
        new(Gesture.Peace, 245, -90, 10, 0.9f),
        new(Gesture.Balloon, 380, -84, -3, 1.3f),
        new(Gesture.Hush, 240, 100, 8, -1.2f),
        new(Gesture.Cheer, 360, 56, -10, -0.6f, Look.Laugh),
        new(Gesture.Wave, 310, -100, 5, 1.3f),
    ];

    /// <summary>
    /// Five of these seven shots name their own look, so her temper decides only for Reach and
    /// Conjure.
    /// </summary>
    static readonly Shot[] Performances =
    [
        new(Gesture.Anthem, 370, -48, -11, 1, Look.Sing),
        new(Gesture.Reach, 285, -66, 10, 0.7f),
        new(Gesture.Guitar, 395, -30, -8, 1.1f, Look.Grin),
        new(Gesture.Sing, 235, 64, -15, -1.3f, Look.Sing),
        new(Gesture.Conjure, 350, -70, 7, 1.3f),
        new(Gesture.Penlights, 330, 0, -12, -0.4f, Look.Laugh),
        new(Gesture.Salute, 260, -60, 14, 0.8f, Look.Wink),
    ];

    /// <summary>An oshi keeps to the middle of her halo.</summary>
    static readonly Shot[] Audiences =
    [
        new(Gesture.Treasure, 335, 0, 0, 0, Look.Smile),
        new(Gesture.Reach, 290, -26, -6, 0.7f, Look.Grin),
        new(Gesture.Hush, 235, 0, 7, -0.9f, Look.Wink),
        new(Gesture.Anthem, 330, -16, -5, 0.8f, Look.Sing),
        new(Gesture.Conjure, 310, -36, 4, 1.1f, Look.Proud),
    ];

    /// <summary>Hats that she leaves in the dressing room now and then.</summary>
    static readonly string[] Hats = ["cap", "beret", "witchhat", "piratehat", "tophat", "beanie", "strawhat", "helmet", "hood", "umbrella", "mushroom", "chick", "headphones"];

    /// <summary>
    /// Compared with Hair.Back; a back style that is not listed here keeps its shape in Restyled.
    /// </summary>
    static readonly string[] LongHair = ["long", "wavy", "twintails", "lowtwins", "ponytail", "sidetail", "braids", "drills"];
    static readonly string[] Hairdos = ["ponytail", "twintails", "braids", "buns", "sidetail"];
    static readonly string[] StageClothes = ["idol", "coat", "gothic", "kimono", "vest"];
    static readonly string[] DayClothes = ["hoodie", "sailor", "knit", "jacket", "overall", "blazer", "kimono"];

    static readonly SKColor Ivory = new(0xF8, 0xF4, 0xF0);

    /// <summary>
    /// The card type is tested first, so an oshi gets an audience shot whatever her bloom level.
    /// Anything that is neither an oshi nor a first or second bloom falls through to the greetings.
    /// </summary>
    public static Shot ShotFor(PrintedCard card) => card.InTurn(1, card.Definition switch
    {
        { CardType: CardType.OshiVeskamem } => Audiences,
        { BloomLevel: BloomLevel.Second } => Performances,
        { BloomLevel: BloomLevel.First } => DaysOff,
        _ => Greetings,
    });

    /// <summary>
    /// The order of the cases decides where they overlap: a buzz card of the second bloom still
    /// gets a concert, while one of the first bloom gets "rays" even if it is tagged #Summer.
    /// </summary>
    public static string SceneFor(PrintedCard card) => card.Definition switch
    {
        { CardType: CardType.OshiVeskamem } => card.InTurn(2, [.. Backdrop.Shows, "aurora", "fireworks"]),
        { BloomLevel: BloomLevel.Second } => card.InTurn(2, Backdrop.Concerts),
        { IsBuzz: true } => "rays",
        { BloomLevel: BloomLevel.First } => card.Definition.Tags.Contains("#Summer") ? card.InTurn(2, ["sea", "festival", "reef"]) : card.InTurn(2, Backdrop.Places),
        _ => card.InTurn(2, Backdrop.Posters),
    };

    /// <summary>
    /// Reads only the temper, eyes and fringe from the recipe. Dressed changes none of these, so
    /// the pose is the same before and after dressing.
    /// </summary>
    public static Pose PoseFor(PrintedCard card, Recipe recipe, Shot shot)
    {
        // An unknown temper counts as cheerful. The fallback is looked up on every call, so the
        // "cheerful" row has to exist.
        var looks = Looks.GetValueOrDefault(recipe.Temper, Looks["cheerful"]);
        // A look named by the shot goes before her temper, but the eye and fringe rules below can
        // still replace it: a Cheer shot asks for Laugh, and a talent with a "veil" fringe then
        // shows Grin.
        var look = shot.Look ?? card.InTurn(3, looks[..^1]);
        if (recipe.Eyes.Other is not null && look is (Look.Bliss or Look.Laugh))
            look = looks[0];
        // With one eye under her fringe, the other has to be open.
        if (recipe.Hair.Fringe == "veil" && look is (Look.Wink or Look.Bliss or Look.Laugh))
            look = Look.Grin;
        // Eyes of two colours must stay where they are.
        var flipped = recipe.Eyes.Other is null && card.Pick(15, 2) == 0;
        // Strength only; the direction is set with the pose.
        var wind = card.Definition.BloomLevel switch { BloomLevel.Second => 1, BloomLevel.First => 0.45f, _ => 0 };
        // The wind takes the opposite sign to the head's turn: a second bloom with turn 1 gets -1,
        // a first bloom with turn -0.8 gets 0.45. PortraitPainter mirrors the whole canvas when
        // flipped, so the two stay opposed. A pick of 0 tilts the head by -6 degrees, a pick of 2
        // not at all.
        return new Pose(shot.Turn, (card.Pick(3, 5) - 2) * 3, look, shot.Gesture, flipped, Wind: shot.Turn > 0 ? -wind : wind);
    }

    /// <summary>She debuts in her own clothes, spends her days off in others and with her hair done anew, and performs in a costume.</summary>
    public static Recipe Dressed(PrintedCard card, Recipe recipe)
    {
        var own = recipe.Outfit;
        // Colours and cut are chosen separately, the cut being laid over whichever colours came
        // up. In the second bloom the tiara only replaces a hat: without one, her wears stay as
        // they are.
        var dressed = card.Definition.BloomLevel switch
        {
            BloomLevel.First => Restyled(card, recipe) with
            {
                Outfit = card.InTurn<OutfitRecipe>(5, [own, own with { Main = own.Accent.At(0.88f, 0.65f), Second = Ivory, Accent = own.Main }, own with { Main = Ivory, Second = own.Main }]) with { Cut = card.InTurn(4, DayClothes) },
            },
            BloomLevel.Second => recipe with
            {
                Outfit = card.InTurn<OutfitRecipe>(5, [own with { Main = Ivory, Second = own.Main }, own]) with { Cut = card.InTurn(4, StageClothes) },
                Wears = card.InTurn(6, [true, false]) && recipe.Wears.Any(IsHat) ? [.. recipe.Wears.Where(wear => !IsHat(wear)), "tiara"] : recipe.Wears,
            },
            _ => recipe,
        };
        // Applied last, so the sundress replaces the cut of any bloom level but keeps the colours
        // chosen above.
        return card.Definition.Tags.Contains("#Summer") ? dressed with { Outfit = dressed.Outfit with { Cut = "sundress" } } : dressed;
    }

    /// <summary>
    /// One of the three entries leaves her as she is. Otherwise the hats go, and long hair gets a
    /// new back and "jaw" sides, while its colours and fringe stay. The new style can equal her
    /// own, as "ponytail" is in both lists.
    /// </summary>
    static Recipe Restyled(PrintedCard card, Recipe recipe) => card.InTurn(6, [true, false, false]) ? recipe : recipe with
    {
        Hair = LongHair.Contains(recipe.Hair.Back) ? recipe.Hair with { Back = card.InTurn(7, Hairdos), Sides = "jaw" } : recipe.Hair,
        Wears = [.. recipe.Wears.Where(wear => !IsHat(wear))],
    };

    /// <summary>
    /// Wears may carry a colour after a space, so only the first word is compared: "cap #ffffff"
    /// counts as "cap".
    /// </summary>
    static bool IsHat(string wear) => Hats.Contains(wear.Split(' ')[0]);

    /// <summary>How much her ears, horns or hat rise above her hair, in her own units.</summary>
    public static float Headroom(Recipe recipe)
    {
        var ears = recipe.Ears switch { "rabbit" => 120, "fox" => 70, "wolf" => 44, "cat" => 40, "mouse" => 38, "owl" => 30, _ => 0 };
        var horns = recipe.Horns switch { "antlers" => 80, "demon" or "oni" or "crystal" => 56, "unicorn" => 40, _ => 0 };
        // Not the same set as Hats: "hood" and "headphones" can be taken off but add no height
        // here, while "crown" and "halo" add 50 and are never taken off. The zero for an empty
        // list is needed because Max throws on an empty sequence of numbers.
        var hat = recipe.Wears.Select(wear => wear.Split(' ')[0]).Select(kind => kind switch
        {
            "witchhat" => 120,
            "peacock" => 80,
            "flame" => 90,
            "helmet" => 76,
            "umbrella" or "mushroom" or "strawhat" or "beret" or "piratehat" or "chick" or "cap" => 46,
            "spikes" or "disc" or "crown" or "tophat" or "bow" or "beanie" or "halo" => 50,
            _ => 0,
        }).DefaultIfEmpty(0).Max();
        // The tallest counts, not the sum: "cat" ears at 40, "demon" horns at 56 and a "beret" at
        // 46 give 56.
        return Math.Max(ears, Math.Max(horns, hat));
    }
}
