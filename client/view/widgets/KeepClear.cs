using VeskaTcg.Platform;
using VeskaTCG.Menu;

namespace VeskaTCG.View;

/// <summary>Marks a part of the screen that nothing floating may cover.</summary>
public sealed class KeepClear : Component
{
    /// <summary>Where something that floats would be in the way: on what can be clicked or written in, and on whatever must be seen.</summary>
    /// <param name="floating">Its own parts don't count.</param>
    public static List<Rect> TakenPlaces(Node floating) =>
    [
        .. Scenes.FindAll<Control>().Where(static control => control is { Interactable: true, ShowsState: true } or TextField).Concat<Component>(Scenes.FindAll<KeepClear>())
            .Where(part => !part.Node.IsBelow(floating) && IsSeen(part.Node))
            .Select(static part => part.Get<StageScreenGraphic>()?.SeenRect ?? part.Node.ScreenRect()),
    ];

    static bool IsSeen(Node? node) => node is null || node.Get<Group>() is not { Alpha: <= 0.01f } && IsSeen(node.Parent);
}
