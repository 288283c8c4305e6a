using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Draws the die as a body, in the light of the player's theme.</summary>
public sealed class DiceVolumeGraphic : RoundSolid
{
    static Shader? shader;

    public DiceVolumeGraphic()
    {
        Mesh = DiceGeometry3D.Lean;
        PointerTarget = false;
        shader ??= BuiltInAssets.Text("CardPresentation/DiceRigid3D") is { } program ? new("DiceRigid3D", program) : null;
        Material = shader is null ? null : new(shader);
    }

    public static Quaternion Landing(int value) => DiceGeometry3D.Landing(value);

    public static float GroundY(Quaternion orientation, float size) => DiceGeometry3D.GroundY(orientation, size);

    public void Pose(Quaternion orientation, Color accent)
    {
        Material?.Set("_Accent", accent);
        Node.Rotation = DiceGeometry3D.OnScreen(orientation);
        Node.Scale = new(DiceGeometry3D.Scale * Math.Min(Node.Width, Node.Height));
    }
}
