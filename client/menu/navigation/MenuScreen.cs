using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>One screen of a menu scene. A hidden one stays alive, unseen and out of the pointer's reach.</summary>
public sealed class MenuScreen : Component
{
    public MenuScreenId Id { get; set; }

    public void SetVisible(bool on)
    {
        if (Get<Group>() is { } group) (group.Alpha, group.BlocksPointer, group.Interactable) = (on ? 1 : 0, on, on);
    }
}
