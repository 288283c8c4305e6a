using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.Menu;

/// <summary>A camera in a hall of its own. It moves the hall in front of the screen's one eye, so that everything in it is drawn like any other node.</summary>
public sealed class StageCamera : Component
{
    // Large enough to keep the hall's small numbers away from the limits of perspective.
    const float Unit = 100;

    Node lens = null!;
    Node turn = null!;
    Vector2 seen;

    /// <summary>The hall: y up, the camera looks along its own z.</summary>
    public Node World { get; private set; } = null!;

    public Vector3 Position { get; private set; }
    public Quaternion Rotation { get; private set; } = Quaternion.Identity;

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; private set; } = 60;

    public float Near => 0.1f;

    /// <summary>Of what it has to frame. A wider window than the menus are shows more of the hall, not a larger stage.</summary>
    public float Aspect => Node.Height > 0 ? MathF.Min(Node.Width / Node.Height, BoardLayout.CanvasW / BoardLayout.CanvasH) : 1;

    /// <summary>Adds a camera with an empty hall that fills the whole screen.</summary>
    public static StageCamera Create(Node parent)
    {
        var node = new Node("StageCamera", parent);
        var camera = new StageCamera { lens = new("Lens", node) };
        camera.turn = new("Turn", camera.lens);
        camera.World = new("World", camera.turn);
        node.Add(camera);
        camera.Cover();
        return camera;
    }

    public void Pose(Vector3 position, Quaternion rotation, float fieldOfView)
    {
        (Position, Rotation, FieldOfView) = (position, rotation, fieldOfView);
        var distance = Eye.Distance(Node.Height);
        var zoom = MathF.Tan(float.DegreesToRadians(FieldOfView / 2)) / MathF.Tan(float.DegreesToRadians(Eye.FieldOfView / 2));
        (lens.Depth, lens.Scale) = (-distance, new(Unit, Unit, Unit * zoom));
        turn.Rotation = Quaternion.Conjugate(Rotation);
        World.LocalPosition = -Position;
    }

    /// <summary>How far a point of the hall lies before the camera.</summary>
    public float DepthOf(Vector3 point) => Vector3.Transform(point - Position, Quaternion.Conjugate(Rotation)).Z;

    public static Quaternion Look(Vector3 direction)
    {
        var forward = Vector3.Normalize(direction);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, forward));
        var up = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>Where a node of the hall stands in it.</summary>
    public static Matrix4x4 InHall(Node node, Node hall)
    {
        var place = Matrix4x4.Identity;
        for (var at = node; at is not null && at != hall; at = at.Parent)
            place *= Matrix4x4.CreateScale(at.Scale) * Matrix4x4.CreateFromQuaternion(at.Rotation) * Matrix4x4.CreateTranslation(at.LocalPosition);
        return place;
    }

    protected override void OnUpdate() => Cover();

    void Cover()
    {
        var top = Node;
        while (top.Parent is { } parent) top = parent;
        if (seen == top.Rect.Size) return;
        seen = Node.Size = top.Rect.Size;
        Pose(Position, Rotation, FieldOfView);
    }
}
