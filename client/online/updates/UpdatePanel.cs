using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>Shows how far an update has come, or what stopped it. Closing it calls the update off.</summary>
public sealed class UpdatePanel : Component
{
    const int Order = 910;

    GateResult offer = null!;
    Label status = null!;
    Node bar = null!;
    Node retry = null!;

    public static UpdatePanel Open(Node parent, GateResult offer, string version)
    {
        FirstVisitGuides.ModalOpened();
        var node = new Node("Panel", parent);
        return node.Add<UpdatePanel>(panel =>
        {
            panel.offer = offer;
            panel.Build(MenuPanel.Box(MenuPanel.Layer(node, Order, close: null), new(900, 380)), version);
        });
    }

    protected override void OnStarted() => Begin();

    protected override void OnUpdate()
    {
        // A room or the queue may have started a match meanwhile.
        if (!Leaving.IsOpen(WayOut.Update))
        {
            Node.Destroy();
            return;
        }
        var failed = Updater.Problem.Length > 0;
        (status.Text, status.Color) = failed ? (Loc.T(Updater.Problem), Style.Warn) : (Doing(), Style.Paper);
        (bar.Parent!.Active, retry.Active) = (!failed && Updater.Megabytes == 0, failed);
        bar.AnchorMax = new(Updater.Progress, 1);
    }

    static string Doing() => Updater.AndroidStep switch
    {
        Updater.StepPermission => Loc.T("update.step_permission"),
        Updater.StepInstalling => Loc.T("update.step_installing"),
        _ when Updater.Megabytes > 0 => Loc.T("update.downloading_size", Updater.Megabytes),
        _ => Loc.T("update.downloading", (int)(Updater.Progress * 100)),
    };

    void Begin() => StartRoutine(Updater.Install(offer.PackageUrl, offer.PackageSha256));

    void Build(Node box, string version)
    {
        MenuPanel.Line(box, "Title", 24, 56, Style.Title, Style.Paper, bold: true).Text = Loc.T("notice.update_available", version);
        status = MenuPanel.Line(box, "Status", 96, 84, Style.Body, Style.Paper);
        var track = new Node("Track", box).Place(Anchor.Top, new(0, -206), new(720, 14));
        track.Add<Picture>(well => well.Color = Style.Sunken);
        track.Add<Clip>(clip => clip.Corner = 7);
        bar = new Node("Bar", track).Stretch();
        bar.Add<Picture>(fill => fill.Color = Style.Gold);
        retry = new Node("Retry", box).Place(Anchor.Top, new(0, -188), new(280, 56));
        retry.AddButton("update.retry", Begin, color: Style.Act);
        MenuPanel.CloseButton(box, Node.Destroy);
    }
}
