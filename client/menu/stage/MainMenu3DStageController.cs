using System.Collections;
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.Menu;

/// <summary>The home's stage: its screens show the way, and its camera flies there.</summary>
public sealed partial class MainMenu3DStageController : Component
{
    const int ProductScreen = 3;
    const int CenterScreen = 4;
    const float CenterAspect = 1.76f;
    const float SideAspect = 1.6f;
    const float HomeFieldOfView = 42;
    const float FadeSeconds = 0.7f;

    Material?[] displayMaterials = [];
    StageConcertLighting? lighting;
    (Vector3 Position, Quaternion Rotation, float FieldOfView) home;
    float framedAspect;
    IReadOnlyList<Texture> products = [];
    float productElapsed;
    int productIndex;

    public StageCamera? StageCamera { get; set; }
    public Node? StageRoot { get; set; }

    /// <summary>The display screens. The fourth shows products, the fifth is the large one in the middle.</summary>
    public IReadOnlyList<Solid?> ScreenRenderers { get; set; } = [];

    public IReadOnlyList<Texture?> ScreenTextures { get; private set; } = [];
    public IReadOnlyList<Node?> ScreenTargets { get; set; } = [];

    /// <summary>What the screens show, in the player's language.</summary>
    public Func<IReadOnlyList<Texture?>> LoadScreens { get; set; } = () => [];

    /// <summary>What is shown in turn on the product screen, in the player's language.</summary>
    public Func<IReadOnlyList<Texture>> LoadProducts { get; set; } = () => [];

    public float ProductSeconds { get; set; } = 6;

    /// <summary>Covers the view at the end of a flight.</summary>
    public Group? Flash { get; set; }

    public float TransitionSeconds { get; set; } = 0.8f;

    /// <summary>The camera is on its way, and nothing on the screens stays where it is.</summary>
    public bool IsFlying { get; private set; }

    /// <summary>How far before a screen a flight ends.</summary>
    public float EntryDistance { get; set; } = 6;
    public float EntryFieldOfView { get; set; } = 25;

    public Solid? ScreenAt(int index) => index < 0 ? null : ScreenRenderers.ElementAtOrDefault(index);

    /// <summary>Flies into a screen, or back to where the whole stage is seen, and on into the scene.</summary>
    public void TransitionToScene(string scene, string? screen)
    {
        if (IsFlying || StageCamera is null || Flash is null) return;
        if (!Scenes.Exists(scene))
        {
            Log.Error($"[MainMenu3DStageController] La escena '{scene}' no esta incluida en Build Settings.");
            return;
        }
        StartRoutine(Transition(StageCamera, scene, ScreenTargets.FirstOrDefault(target => target?.Name == screen)));
    }

    protected override void OnCreated()
    {
        displayMaterials = new Material?[ScreenRenderers.Count];
        for (var i = 0; i < displayMaterials.Length; i++)
        {
            if (ScreenRenderers[i] is not { } screen) continue;
            screen.Material = displayMaterials[i] = new(i == ProductScreen ? StageShader.Display : StageShader.Still);
        }
        lighting = Node.GetOrAdd<StageConcertLighting>();
        lighting.Camera = StageCamera;
        lighting.Initialize(StageRoot);
        RefreshPictures();
        FrameStage();
        SetFlash(0, false);
    }

    protected override void OnEnabled()
    {
        GameOptions.BackgroundChanged += RefreshCenterBackground;
        Loc.Changed += RefreshPictures;
    }

    protected override void OnDisabled()
    {
        GameOptions.BackgroundChanged -= RefreshCenterBackground;
        Loc.Changed -= RefreshPictures;
    }

    protected override void OnUpdate()
    {
        if (!IsFlying && StageCamera is not null && MathF.Abs(StageCamera.Aspect - framedAspect) > 1e-4f) FrameStage();
        if (products.Count < 2 || displayMaterials.ElementAtOrDefault(ProductScreen) is not { } material) return;
        var period = MathF.Max(ProductSeconds, 2);
        productElapsed += Clock.UnscaledDelta;
        if (productElapsed >= period)
        {
            productElapsed %= period;
            productIndex = (productIndex + 1) % products.Count;
            SetProductPair();
        }
        material.Set("_Blend", Math.Clamp((productElapsed - period + FadeSeconds) / FadeSeconds, 0, 1));
    }

    void Paint(int index, Texture? texture, bool contain)
    {
        if (texture is null || displayMaterials.ElementAtOrDefault(index) is not { } material) return;
        var aspect = texture.Width / (float)texture.Height;
        ScreenRenderers[index]!.Artwork = texture;
        material.Set("_NextTex", texture);
        material.Set("_TextureAspect", aspect);
        material.Set("_NextTextureAspect", aspect);
        material.Set("_ScreenAspect", index == CenterScreen ? CenterAspect : SideAspect);
        material.Set("_Contain", contain ? 1 : 0);
        material.Set("_Blend", 0);
    }

    /// <summary>The player's chosen background stands on the large screen, and its colour lights the hall.</summary>
    void RefreshCenterBackground()
    {
        if (displayMaterials.Length == 0) return;
        var picture = ScreenTextures.ElementAtOrDefault(CenterScreen);
        if (GameOptions.Background > 0 && CardArtLibrary.GetByRelativePath(GameOptions.BackgroundImages[GameOptions.Background]) is { } chosen) picture = chosen.Texture.Copy();
        if (picture is null) return;
        Paint(CenterScreen, picture, contain: false);
        lighting?.SetTheme(DominantColor(picture));
    }

    void RefreshPictures()
    {
        ScreenTextures = LoadScreens();
        for (var i = 0; i < ScreenTextures.Count; i++)
            if (i != CenterScreen) Paint(i, ScreenTextures[i], contain: i == ProductScreen);
        RefreshCenterBackground();
        products = LoadProducts();
        SetProductPair();
    }

    void SetProductPair()
    {
        if (products.Count == 0) return;
        var (current, next) = (products[productIndex % products.Count], products[(productIndex + 1) % products.Count]);
        Paint(ProductScreen, current, contain: true);
        displayMaterials.ElementAtOrDefault(ProductScreen)?.Set("_NextTex", next);
        displayMaterials.ElementAtOrDefault(ProductScreen)?.Set("_NextTextureAspect", next.Width / (float)next.Height);
    }

    void FrameStage()
    {
        if (StageCamera is null) return;
        FrameCamera(StageCamera, ScreenRenderers);
        home = (StageCamera.Position, StageCamera.Rotation, StageCamera.FieldOfView);
        framedAspect = StageCamera.Aspect;
    }

    /// <summary>Places a camera so that it sees all these screens.</summary>
    internal static void FrameCamera(StageCamera? camera, IEnumerable<Solid?> screens)
    {
        if (camera is null) return;
        var (min, max) = (new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));
        foreach (var screen in screens)
        {
            if (screen?.Mesh is not { } mesh) continue;
            var (low, high) = Bounds(mesh, StageCamera.InHall(screen.Node, camera.World));
            (min, max) = (Vector3.Min(min, low), Vector3.Max(max, high));
        }
        if (min.X > max.X) return;
        var half = (max - min) / 2;
        var slope = MathF.Tan(float.DegreesToRadians(HomeFieldOfView / 2));
        var distance = half.Z + 1.055f * MathF.Max(half.Y / slope, half.X / (slope * MathF.Max(camera.Aspect, 0.1f)));
        camera.Pose((min + max) / 2 + new Vector3(0, 0, distance), StageCamera.Look(-Vector3.UnitZ), HomeFieldOfView);
    }

    /// <summary>The box that just holds a mesh in some place.</summary>
    internal static (Vector3 Min, Vector3 Max) Bounds(Mesh mesh, Matrix4x4 place)
    {
        var points = mesh.Positions.Select(point => Vector3.Transform(point, place)).ToArray();
        return (points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));
    }

    IEnumerator Transition(StageCamera camera, string scene, Node? target)
    {
        IsFlying = true;
        SetFlash(0, true);
        var from = (camera.Position, camera.Rotation, camera.FieldOfView);
        var to = home;
        if (target is not null)
        {
            var screen = Vector3.Transform(default, StageCamera.InHall(target, camera.World));
            to = (screen + new Vector3(0, 0, EntryDistance), StageCamera.Look(-Vector3.UnitZ), EntryFieldOfView);
        }
        var duration = MathF.Max(TransitionSeconds, 0.1f);
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Clock.UnscaledDelta;
            var t = Math.Clamp(elapsed / duration, 0, 1);
            var s = Smooth(t);
            camera.Pose(Vector3.Lerp(from.Position, to.Position, s), Quaternion.Slerp(from.Rotation, to.Rotation, s), float.Lerp(from.FieldOfView, to.FieldOfView, s));
            SetFlash(Smooth(Math.Clamp((t - 0.48f) / 0.52f, 0, 1)), true);
            yield return null;
        }
        Scenes.Load(scene);
    }

    static float Smooth(float t) => t * t * (3 - 2 * t);

    void SetFlash(float alpha, bool blocksInput)
    {
        if (Flash is not null) (Flash.Alpha, Flash.Interactable, Flash.BlocksPointer) = (alpha, false, blocksInput && alpha > 0.01f);
    }
}
