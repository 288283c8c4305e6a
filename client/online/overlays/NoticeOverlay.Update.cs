using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// The notice of a newer version has a button that gets it.
public sealed partial class NoticeOverlay
{
    const float UpdateButtonWidth = 200;

    GateResult offer = GateResult.Allowed();
    UpdateAction action;
    Node updateButton = null!;
    Label updateCaption = null!;

    /// <summary>An update ends the game, which no match may suffer, nor the way into one.</summary>
    static bool InMatch => MatchSession.Active || TutorialRun.Active || Scenes.Current == BoardScene.Name;

    static GateResult OfferIn(Manifest told)
    {
        var (package, digest) = StreamingFiles.OnAndroid
            ? (UpdatePlan.AndroidDownload(told.downloadUrl, told.latest), told.apkSha256)
            : (told.packageUrl, told.packageSha256);
        return GateResult.Allowed() with
        {
            UpdateAvailable = NoticeRules.IsNewer(told.latest, UpdatePlan.WasCutOff ? "0.0" : GateConfig.Version),
            DownloadUrl = Safe(told.downloadUrl),
            PackageUrl = Safe(package),
            PackageSha256 = digest ?? "",
        };

        static string Safe(string? address) => SafeAddress.Allows(address) ? address! : "";
    }

    void AddUpdateButton()
    {
        updateButton = new Node("Btn_Update", strip).Place(Anchor.Right, new(-46, 0), new(UpdateButtonWidth, 32));
        updateButton.AddButton(out updateCaption, 18, Style.Act).Click = GetUpdate;
    }

    void PaintUpdateButton()
    {
        action = UpdatePlan.Decide(offer);
        updateButton.Active = action != UpdateAction.None;
        (updateCaption.Font, updateCaption.Text) = (Loc.CurrentFont(), Loc.T(action == UpdateAction.Install ? "update.install" : "update.open_page"));
        stripText.Node.Stretch(24, 0, updateButton.Active ? 60 + UpdateButtonWidth : 60);
    }

    void GetUpdate()
    {
        if (action == UpdateAction.OpenBrowser) App.OpenLink(offer.DownloadUrl);
        else if (Scenes.Find<UpdatePanel>() is null) Leaving.Ask(WayOut.Update, () => UpdatePanel.Open(Node, offer, GateConfig.Display(news.latest)));
    }
}
