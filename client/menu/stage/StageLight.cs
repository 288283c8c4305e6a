using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>A spotlight: its cone is seen in the hall's haze, along its node's own z.</summary>
public sealed class StageLight : Component
{
    const float FullIntensity = 3.2f;
    const float Density = 0.55f;

    // Further away the haze is too thin to be worth drawing.
    const float SeenShare = 0.24f;

    Beam? beam;

    /// <summary>From where it is looked at.</summary>
    public StageCamera? Camera { get; set; }

    public float Range { get; set; } = 10;

    /// <summary>The full angle within which it is bright, in degrees.</summary>
    public float InnerAngle { get; set; } = 21;

    public float Intensity { get; set; } = 1;

    public Color Color
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    } = Color.White;

    protected override void OnEnabled()
    {
        beam ??= new Node("Beam", Node).Add<Beam>(cone => cone.PointerTarget = false);
        beam.Node.Active = true;
        Paint();
    }

    protected override void OnDisabled() => beam?.Node.Active = false;

    protected override void OnLateUpdate()
    {
        if (beam is null || Camera is null) return;
        // The flat picture of the cone turns about the cone's axis until it faces the camera.
        var place = StageCamera.InHall(Node, Camera.World);
        if (!Matrix4x4.Invert(place, out var inverse)) return;
        var eye = Vector3.Transform(Camera.Position, inverse);
        var across = Vector3.Cross(Vector3.UnitZ, eye);
        if (across.LengthSquared() < 1e-6f) return;
        across = Vector3.Normalize(across);
        var away = Vector3.Cross(across, Vector3.UnitZ);
        var node = beam.Node;
        node.Rotation = Quaternion.CreateFromRotationMatrix(new(across.X, across.Y, across.Z, 0, 0, 0, 1, 0, away.X, away.Y, away.Z, 0, 0, 0, 0, 1));
        var seen = Range * SeenShare;
        node.Size = new(2 * seen * MathF.Tan(float.DegreesToRadians(InnerAngle / 2)), seen);
        node.LocalPosition = new(0, 0, seen / 2);
        Paint();
    }

    void Paint() => beam?.Tint = Color.WithAlpha(Density * Intensity / FullIntensity);

    /// <summary>A cone from its tip at the lower edge, fading along its way and towards its sides.</summary>
    sealed class Beam : Triangles
    {
        const int Rows = 6;
        const float Lens = 0.06f;

        static readonly float[] Across = [0, 0.75f, 1, 0.75f, 0];

        protected override void Build(TriangleList shape)
        {
            var room = Node.Rect;
            for (var row = 0; row <= Rows; row++)
                for (var column = 0; column < Across.Length; column++)
                {
                    var (way, side) = (row / (float)Rows, column / (Across.Length - 1f) - 0.5f);
                    var at = shape.AddVertex(new(side * room.Width * float.Lerp(Lens, 1, way), room.Y + way * room.Height), Color.White.WithAlpha(Across[column] * MathF.Pow(1 - way, 1.2f)));
                    if (row == 0 || column == 0) continue;
                    shape.AddTriangle(at, at - 1, at - Across.Length - 1);
                    shape.AddTriangle(at, at - Across.Length - 1, at - Across.Length);
                }
        }
    }
}
