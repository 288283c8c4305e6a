using VeskaTCG.Localization;

namespace VeskaTCG.Game;

// The words of the game log. Effects need them on their own threads, where the interface's texts can't be read.
public sealed partial class EffectRuntime
{
    static readonly string[] KnownWords =
    [
        "hand", "deck", "archive", "cheer_deck", "veska_power", "life", "attached", "swapped", "opponent", "their", "damage", "recovers", "nothing", "not_used",
        "you", "your_card", "their_card", "hp", "arts", "baton",
        "zone_deck", "zone_cheer", "zone_hand", "zone_archive", "zone_life", "zone_power", "zone_stage", "zone_attached",
        "zone_center", "zone_collab", "zone_back",
        "origin_base", "origin_art", "origin_temporary", "origin_critical", "origin_continuous", "origin_replacement", "origin_special", "origin_special_bonus",
    ];

    static Dictionary<string, string> words = [];
    static Lang wordsLang;

    /// <summary>Takes the words of the player's present language. For the main thread only.</summary>
    public static void RefreshWords()
    {
        wordsLang = Loc.Current;
        words = KnownWords.ToDictionary(word => word, word => Loc.T(word.Contains("zone_") || word.Contains("origin_") ? "log." + word : "log.z_" + word));
    }

    /// <summary>A word by its name; the name itself when there is none.</summary>
    public static string Word(string word) => words.GetValueOrDefault(word, word);

    /// <summary>Why the rules refuse something, in the language of the words.</summary>
    public static string Reason(string spanish) => ChoiceText.Show(spanish, wordsLang);
}
