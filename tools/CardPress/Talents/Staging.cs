using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Scenes;

namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>Decides how a talent appears on one of her cards, so that no two look alike and all look like her.</summary>
static class Staging
{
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

    public static Pose PoseFor(PrintedCard card, Recipe recipe)
    {
        var looks = Looks.GetValueOrDefault(recipe.Temper, Looks["cheerful"]);
        var level = card.Definition.BloomLevel;
        var gesture = level switch
        {
            BloomLevel.Second => card.Pick(5, 2) == 0 ? Gesture.Sing : (Gesture)card.Pick(6, 5),
            BloomLevel.First => (Gesture)card.Pick(6, 5),
            _ => card.Pick(5, 2) == 0 ? Gesture.None : (Gesture)card.Pick(6, 4),
        };
        var look = gesture == Gesture.Sing ? Look.Sing : looks[card.Pick(1, looks.Length - 1)];
        if (recipe.Eyes.Other is not null && look is (Look.Bliss or Look.Laugh))
            look = looks[0];
        // With one eye under her fringe, the other has to be open.
        if (recipe.Hair.Fringe == "veil" && look is (Look.Wink or Look.Bliss or Look.Laugh))
            look = Look.Grin;
        // Eyes of two colours must stay where they are.
        var flipped = recipe.Eyes.Other is null && card.Pick(15, 3) == 0;
        var lean = (card.Pick(16, 7) - 3) * 2.6f;
        return new Pose((card.Pick(2, 9) - 4) / 4f * 1.15f, ((card.Pick(3, 9) - 4) * 2.1f) - (lean * 0.5f), look, gesture, flipped, lean);
    }

    /// <summary>What she wears on this card: mostly her own clothes, on stage often a costume, in summer something light; always in her colours.</summary>
    public static Recipe Dressed(PrintedCard card, Recipe recipe)
    {
        if (card.Definition.Tags.Contains("#Summer"))
            return recipe with { Outfit = recipe.Outfit with { Cut = "sundress" } };

        var wardrobe = card.Definition.BloomLevel switch
        {
            BloomLevel.Second => StageClothes,
            BloomLevel.First => DayClothes,
            _ => [],
        };
        var pick = card.Pick(9, 8);
        return pick < wardrobe.Length ? recipe with { Outfit = recipe.Outfit with { Cut = wardrobe[pick] } } : recipe;
    }

    static readonly string[] StageClothes = ["idol", "cape", "coat", "gothic"];
    static readonly string[] DayClothes = ["hoodie", "knit", "jacket"];

    /// <summary>How much her ears, horns or hat rise above her hair, in her own units.</summary>
    public static float Headroom(Recipe recipe)
    {
        var ears = recipe.Ears switch { "rabbit" => 120, "fox" => 70, "wolf" => 44, "cat" => 40, "mouse" => 38, "owl" => 30, _ => 0 };
        var horns = recipe.Horns switch { "antlers" => 80, "demon" or "oni" or "crystal" => 56, "unicorn" => 40, _ => 0 };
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
        return Math.Max(ears, Math.Max(horns, hat));
    }

    public static string SceneFor(PrintedCard card)
    {
        var scenes = card.Definition.BloomLevel switch
        {
            BloomLevel.First => Backdrop.Places,
            BloomLevel.Second => Backdrop.Shows,
            _ => Backdrop.Poses,
        };
        return scenes[card.Pick(4, scenes.Length)];
    }
}
