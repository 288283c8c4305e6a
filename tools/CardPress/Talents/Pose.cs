namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>How she holds herself on one card: head turn and tilt in her own units and degrees, and the look on her face.</summary>
readonly record struct Pose(float Turn, float Tilt, Look Look, Gesture Gesture = Gesture.None, bool Flipped = false);

/// <summary>Eyes and mouth that go together.</summary>
enum Look
{
    Smile,
    Laugh,
    Wink,
    Calm,
    Grin,
    Surprise,
    Bliss,
    Proud,
    Pout,
    Sing,
}
