using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

// Where the elements are that the steps are about, and whether a dialog lies over them.
public sealed partial class FirstVisitGuides
{
    const double SecondsBetweenScans = 0.5;
    const float FaintestVisible = 0.05f;

    /// <summary>Canvases in front of this one hold dialogs and nothing else.</summary>
    const int HighestScreen = 849;

    static readonly HashSet<string> ElementsAnywhere = ["ProfileBox", "Btn_FriendList", "Btn_Options", "Btn_Report"];

    static readonly HashSet<string> Dialogs =
        ["Gate", "PatchNotes", "ProfileCardPanel", "AccountPanel", "RoomInvitePanel", "FriendsPanel", "DeckCodesTip", "CosmeticsPanel", "ProductsPanel", "ThemeDownloadPrompt", "ThemePackPrompt"];

    readonly List<Node> external = [];
    readonly List<Node> modals = [];

    Node? profile;
    Func<bool>? profileIsBusy;
    double nextScan;
    int hierarchyStamp = -1;
    (string? Name, MenuScreenId Screen, Node? Node) lastTarget;

    /// <summary>Looks through the whole tree, but only when something in it has come or gone.</summary>
    void Scan()
    {
        if (Clock.UnscaledTime < nextScan) return;
        nextScan = Clock.UnscaledTime + SecondsBetweenScans;
        var canvases = Scenes.FindAll<Canvas>().Where(canvas => canvas.Node != view.Root).ToList();
        var stamp = canvases.Aggregate(17, static (sum, canvas) => unchecked(sum * 31 + canvas.Node.Id + canvas.Node.FamilyVersion));
        if (stamp == hierarchyStamp) return;
        hierarchyStamp = stamp;
        external.Clear();
        modals.Clear();
        lastTarget = default;
        // Canvases within canvases are met on the way.
        foreach (var canvas in canvases)
            if (canvas.IsRoot) Sort(canvas.Node, canvas.SortingOrder);
    }

    void Sort(Node node, int order)
    {
        if (node.Get<Canvas>() is { } canvas) order = canvas.SortingOrder;
        if (ElementsAnywhere.Contains(node.Name)) external.Add(node);
        if (Dialogs.Contains(node.Name) || node.Name == "Panel" && (order > HighestScreen || node.Parent?.Name == "FriendsList")) modals.Add(node);
        foreach (var child in node.Children) Sort(child, order);
    }

    bool IsModalOpen() => builder is { GuideModalOpen: true }
        || stack.Current == MenuScreenId.Profile && profileIsBusy?.Invoke() == true
        || modals.Any(IsVisible);

    Node? Target(FirstVisitGuideCatalog.Step step)
    {
        if (step.Target is not { } name) return null;
        if (lastTarget.Name == name && lastTarget.Screen == step.Screen && IsVisible(lastTarget.Node)) return lastTarget.Node;
        var found = Find(name, step.Screen);
        lastTarget = (name, step.Screen, found);
        return found;
    }

    Node? Find(string name, MenuScreenId screen)
    {
        if (name.StartsWith(FirstVisitGuideCatalog.Anywhere, StringComparison.Ordinal))
            return external.FirstOrDefault(node => node.Name == name[FirstVisitGuideCatalog.Anywhere.Length..] && IsVisible(node));
        if (builder?.GuideTarget(name) is { } target && IsVisible(target)) return target;
        var root = screen == MenuScreenId.Profile ? profile : stack.ScreenRect(screen);
        return root.IsAlive() ? FindVisible(root, name) : null;
    }

    static Node? FindVisible(Node root, string name)
    {
        foreach (var child in root.Children)
            if ((child.Name == name && IsVisible(child) ? child : FindVisible(child, name)) is { } found) return found;
        return null;
    }

    static bool IsVisible(Node? node)
    {
        if (!node.IsAlive() || !node.IsActive || node.Width <= 1 || node.Height <= 1) return false;
        for (var above = node; above is not null; above = above.Parent)
            if (above.Get<Group>() is { Alpha: < FaintestVisible }) return false;
        return true;
    }
}
