namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>What a talent does with her arms, and what she holds.</summary>
enum Gesture
{
    None,
    Wave,
    Peace,
    Sing,
    Fist,
    Hail,
    Cheer,
    Salute,
    Hush,
    Paws,
    Hips,
    TwoPeace,
    Treasure,
    Conjure,
    Hug,
    Sip,
    Read,
    Balloon,
    Bouquet,
    Parasol,
    Reach,
    Anthem,
    Guitar,
    Penlights,
}
