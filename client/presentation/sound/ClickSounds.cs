using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Lets every button be heard when it is pressed, wherever it is.</summary>
public sealed class ClickSounds : Component
{
    public static void Boot()
    {
        if (App.Window is NoWindow) return;
        var node = new Node("ClickSounds");
        Scenes.Keep(node);
        node.Add<ClickSounds>();
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown() && Pointer.TopmostAt(Pointer.Position)?.GetInParents<Button>() is { IsUsable: true }) Sfx.Play("sfx/button.ogg");
    }
}
