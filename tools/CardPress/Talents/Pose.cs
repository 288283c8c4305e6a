namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>How she holds herself on one card: head turn and tilt, the look on her face, her arms, how far she leans, and the wind in her hair.</summary>
readonly record struct Pose(float Turn, float Tilt, Look Look, Gesture Gesture = Gesture.None, bool Flipped = false, float Lean = 0, float Wind = 0);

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
