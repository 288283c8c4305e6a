using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Makes the home's stage a concert: the crowd waves its lightsticks, spotlights wander, and all light takes one colour.</summary>
public sealed partial class StageConcertLighting : Component
{
    const int Fixtures = 8;
    const float Intensity = 3.2f;

    readonly List<AudienceWave> audience = [];
    readonly List<MovingHead> movingHeads = [];
    readonly List<StageGlow> glows = [];
    Node? stage;
    Vector3 stageTarget;
    float stageHalfWidth = 9;
    float stageHalfDepth = 2;
    float animationTime;
    bool themeAssigned;
    Color theme = new(0.15f, 0.8f, 1);
    Color currentTheme = new(0.15f, 0.8f, 1);

    public StageCamera? Camera { get; set; }

    /// <summary>While this lies over the stage, the concert stands still.</summary>
    public Group? Cover { get; set; }

    /// <summary>Finds everything by its name below the stage. Once is enough.</summary>
    public void Initialize(Node? root)
    {
        if (stage is not null || root is null) return;
        stage = root;
        var parts = new Dictionary<string, Node>();
        Collect(root, parts);
        FindCrowd(parts);
        FindRiser(parts.GetValueOrDefault("Stage_Riser_Platform"));
        if (parts.GetValueOrDefault("Stage_Front_Neon")?.Get<StageGlow>() is { } neon) glows.Add(neon);
        for (var i = 0; i < Fixtures; i++)
            if (parts.GetValueOrDefault($"Spotlight_Fixture_{i}") is { } fixture) AddHead(fixture, i);
        ApplyTheme();
    }

    /// <summary>The first colour shows at once; later ones fade in.</summary>
    public void SetTheme(Color color)
    {
        theme = color.WithAlpha(1);
        if (!themeAssigned) currentTheme = theme;
        themeAssigned = true;
        if (stage is not null) ApplyTheme();
    }

    protected override void OnEnabled()
    {
        foreach (var head in movingHeads) head.Light.Enabled = true;
    }

    protected override void OnDisabled()
    {
        foreach (var wave in audience)
            foreach (var part in wave.Parts) part.Restore();
        foreach (var head in movingHeads)
        {
            head.Fixture.Restore();
            head.Light.Enabled = false;
        }
    }

    protected override void OnLateUpdate()
    {
        if (!stage.IsAlive()) return;
        animationTime += Clock.UnscaledDelta;
        currentTheme = Color.Lerp(currentTheme, theme, Math.Clamp(1 - MathF.Exp(-3 * Clock.UnscaledDelta), 0, 1));
        if (Cover is not { Alpha: > 0.01f }) Move();
        ApplyTheme();
    }

    void Move()
    {
        foreach (var wave in audience)
            if (StagePace.IsTurnOf(wave.Side, 2)) wave.Swing(animationTime);
        for (var i = 0; i < movingHeads.Count; i++)
            if (StagePace.IsTurnOf(i / 2, Fixtures / 2)) Aim(movingHeads[i]);
    }

    static void Collect(Node node, Dictionary<string, Node> parts)
    {
        parts[node.Name] = node;
        foreach (var child in node.Children) Collect(child, parts);
    }

    void FindCrowd(Dictionary<string, Node> parts)
    {
        const string Person = "CrowdPerson_", Stick = "_Lightstick";
        foreach (var (name, stick) in parts)
        {
            if (!name.StartsWith(Person, StringComparison.Ordinal) || !name.EndsWith(Stick, StringComparison.Ordinal)) continue;
            var person = name[..^Stick.Length];
            if (parts.GetValueOrDefault(person + "_Arm_Right") is not { } arm || parts.GetValueOrDefault(person + "_Hand_Right") is not { } hand
                || parts.GetValueOrDefault(person + "_Shoulders") is not { } shoulders || arm.Parent != stick.Parent || hand.Parent != stick.Parent)
                continue;
            var shoulder = Vector3.Transform(default, StageCamera.InHall(shoulders, arm.Parent!));
            audience.Add(new([new(arm), new(hand), new(stick)], shoulder with { X = arm.LocalPosition.X }, 0.67f * audience.Count));
            if (stick.Get<StageGlow>() is { } glow) glows.Add(glow);
        }
    }

    /// <summary>The spotlights wander over the riser's top.</summary>
    void FindRiser(Node? riser)
    {
        if (riser?.Get<Solid>()?.Mesh is not { } mesh) return;
        var (min, max) = MainMenu3DStageController.Bounds(mesh, StageCamera.InHall(riser, stage!));
        stageTarget = new((min.X + max.X) / 2, max.Y + 0.03f, (min.Z + max.Z) / 2);
        stageHalfWidth = MathF.Max(1, 0.8f * (max.X - min.X) / 2);
        stageHalfDepth = MathF.Max(0.5f, 0.7f * (max.Z - min.Z) / 2);
    }

    void AddHead(Node fixture, int index)
    {
        var axis = CylinderAxis(fixture);
        // Light falls down from where it hangs.
        if (Vector3.TransformNormal(axis, StageCamera.InHall(fixture, stage!)).Y > 0) axis = -axis;
        var node = stage!.Find($"Spot_Light_{index}") ?? new Node($"MenuMovingSpot_{index}", fixture);
        if (node.Parent != fixture) node.SetParent(fixture);
        (node.LocalPosition, node.Rotation) = (axis * 0.235f, Turn(Vector3.UnitZ, axis));
        var light = node.GetOrAdd<StageLight>();
        (light.Camera, light.Range, light.InnerAngle, light.Intensity, light.Enabled) = (Camera, 22, 21, Intensity, true);
        movingHeads.Add(new(new(fixture), axis, light, 0.79f * index));
    }

    /// <summary>The way along which a lamp's body is longest; upright ones and cubes look along y.</summary>
    internal static Vector3 CylinderAxis(Node fixture)
    {
        if (fixture.Get<Solid>()?.Mesh is not { } mesh) return Vector3.UnitY;
        var (min, max) = MainMenu3DStageController.Bounds(mesh, Matrix4x4.Identity);
        var size = max - min;
        return size.X > size.Y && size.X > size.Z ? Vector3.UnitX : size.Y < size.Z ? Vector3.UnitZ : Vector3.UnitY;
    }

    void Aim(MovingHead head)
    {
        var node = head.Fixture.Node;
        if (!node.IsAlive() || node.Parent is not { } parent) return;
        var aim = stageTarget + new Vector3(stageHalfWidth * MathF.Sin(0.32f * animationTime + head.Phase), 0, stageHalfDepth * MathF.Cos(0.41f * animationTime + head.Phase));
        // All in the space of what the lamp hangs on, where its own turn counts.
        if (!Matrix4x4.Invert(StageCamera.InHall(parent, stage!), out var toParent)) return;
        var direction = Vector3.Transform(aim, toParent) - node.LocalPosition;
        var axis = Vector3.Transform(head.Axis, head.Fixture.Rotation);
        if (direction.Length() > 1e-5f) node.Rotation = head.Fixture.Rotation.Then(Turn(axis, Vector3.Normalize(direction)));
        head.Light.Intensity = Intensity + 0.4f * MathF.Sin(0.65f * animationTime + head.Phase);
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    static Quaternion Turn(Vector3 from, Vector3 to)
    {
        var dot = Vector3.Dot(from, to);
        if (dot < -0.99999f) return Quaternion.CreateFromAxisAngle(MathF.Abs(from.X) < 0.9f ? Vector3.Normalize(Vector3.Cross(from, Vector3.UnitX)) : Vector3.Normalize(Vector3.Cross(from, Vector3.UnitY)), MathF.PI);
        return Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + dot));
    }

    void ApplyTheme()
    {
        foreach (var glow in glows)
            if (glow.IsAlive()) glow.Show(currentTheme);
        foreach (var head in movingHeads) head.Light.Color = currentTheme;
    }
}
