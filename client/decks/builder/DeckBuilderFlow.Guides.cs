using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.Decks;

// What the first-visit guides need: where things are, and what the player has done.
public sealed partial class DeckBuilderFlow
{
    const double NamePause = 1;

    Routine? naming;

    /// <summary>The player has done something here, by its name. The first-visit guides listen while there are any.</summary>
    public static event Action<string>? Done;

    /// <summary>A dialog covers the screen.</summary>
    public bool GuideModalOpen => Zoom?.IsOpen == true || Modals.Any(GuideVisible);

    public static bool GuideVisible(Group? group) => group is { Alpha: > 0.1f };

    /// <summary>The element that a step of a guide points at.</summary>
    public Node? GuideTarget(string key) => key switch
    {
        "shelf" => DeckShelf?.Area?.Children.FirstOrDefault(tile => tile.Active && tile.Name.StartsWith("Tile_", StringComparison.Ordinal) && tile.Name != "Tile_New"),
        "oshi.grid" => Oshi.Grid?.Node,
        "main.grid" => Main.Grid?.Node,
        "oshi.add" => GuideDetailButton(Oshi, "Btn_Plus"),
        "main.add" => GuideDetailButton(Main, "Btn_Plus"),
        "main.remove" => GuideDetailButton(Main, "Btn_Minus"),
        "main.detail" => Main.Detail?.Node,
        _ => null,
    };

    public static Node? GuideDetailButton(Side side, string name) => side.Detail?.Node.Find(name);

    static void Tell(string action) => Done?.Invoke(action);

    /// <summary>A guide that went on at the first letter would lead her away from the rest of the name.</summary>
    void NameTyped(string name)
    {
        naming?.Stop();
        naming = StartRoutine(AfterPause());

        IEnumerator AfterPause()
        {
            yield return Wait.RealSeconds(NamePause);
            if (NameField!.IsEditing) NameEntered(name);
        }
    }

    static void NameEntered(string name)
    {
        if (!string.IsNullOrWhiteSpace(name)) Tell("name_deck");
    }
}
