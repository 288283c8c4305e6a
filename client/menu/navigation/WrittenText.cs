using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>A longer text that the player is writing. It is hers until she has sent or saved it.</summary>
public sealed class WrittenText : Component, IPlace
{
    TextField field = null!;
    string before = "";

    /// <summary>The field goes with the screen that it is on.</summary>
    bool onScreen;

    /// <param name="onScreen">Whether the field goes with the screen that it is on.</param>
    public static void Watch(TextField field, bool onScreen) =>
        field.Node.Add<WrittenText>(text => (text.field, text.before, text.onScreen) = (field, field.Text, onScreen));

    public Hold? HoldFor(WayOut way) =>
        field.IsUsable && field.Text != before && (way is WayOut.Quit or WayOut.Update || onScreen && way is WayOut.Back or WayOut.Invitation)
            ? new("leave.text", "leave.text_go") : null;

    protected override void OnCreated() => Leaving.Add(this);

    protected override void OnDestroyed() => Leaving.Remove(this);
}
