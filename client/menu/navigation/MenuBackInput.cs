using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Turns the back key into a click on whatever leads back from what the player sees.</summary>
public sealed class MenuBackInput : Component
{
    /// <summary>The button that opens the menu of a match.</summary>
    public const string LastResort = "BackButton";

    static readonly HashSet<string> Handlers = ["Back", "Close", "Hide", "CloseOptions", "CloseModals", "CloseRoomMenu", "ReturnToMain"];

    static readonly HashSet<string> Names =
        ["Close", "Back", "BtnBack", LastResort, "Cancel", "Resume", "BtnThemeColors", "CloseReplay", "InspectorClose"];

    static MenuBackInput? instance;

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (instance.IsAlive()) return;
        var node = new Node(nameof(MenuBackInput));
        Scenes.Keep(node);
        instance = node.Add<MenuBackInput>();
    }

    /// <summary>Whether the press of the key was of use.</summary>
    public static bool TryBack()
    {
        if (Selection.Current?.Get<TextField>() is { IsEditing: true } field)
        {
            field.Unfocus();
            Selection.Select(null);
            return true;
        }
        if (Scenes.FindAll<ScreenStack>().Any(stack => stack.IsTransitioning)) return false;
        Layout.Update();
        // The menu of a match opens when nothing else is left to go back from. In front means: a higher canvas first, then what is drawn later.
        var ways = Scenes.FindAll<Button>().Where(button => IsBackAction(button) && button.IsUsable && button.Target is not null)
            .Select((button, order) => (button, order, canvas: RootCanvas(button.Node))).Where(way => way.canvas is { IsActive: true })
            .OrderBy(way => way.button.Node.Name == LastResort).ThenByDescending(way => way.canvas!.SortingOrder).ThenByDescending(way => way.order);
        if (ways.Select(way => way.button).FirstOrDefault(Reachable) is not { } found) return false;
        found.Click?.Invoke();
        return true;
    }

    internal static bool IsBackAction(Button button) =>
        button.Click?.GetInvocationList().Any(handler => Handlers.Contains(handler.Method.Name)) == true
        || Names.Contains(button.Node.Name)
        || button.Node.Name.StartsWith("BtnClose", StringComparison.Ordinal) || button.Node.Name.StartsWith("BtnCancel", StringComparison.Ordinal)
        || button.Node.Name.EndsWith("_Close", StringComparison.Ordinal) || button.Node.Name.EndsWith("_Back", StringComparison.Ordinal);

    protected override void OnLateUpdate()
    {
        if (Keyboard.WentDown(Key.Escape) || Keyboard.WentDown(Key.Back)) TryBack();
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }

    /// <summary>Whether the player could click the button: it can be seen, and nothing covers its middle.</summary>
    static bool Reachable(Button button)
    {
        for (var node = button.Node; node is not null; node = node.Parent)
            if (node.Get<Group>() is { } group && (group.Alpha <= 0.01f || !group.BlocksPointer || !group.Interactable)) return false;
        var hits = Pointer.HitsAt(button.Node.ToScreenPoint(button.Node.Rect.Center));
        return hits.Count > 0 && (hits[0].Node == button.Node || hits[0].Node.IsBelow(button.Node));
    }

    static Canvas? RootCanvas(Node node)
    {
        Canvas? found = null;
        for (var above = node; above is not null; above = above.Parent) found = above.Get<Canvas>() ?? found;
        return found;
    }
}
