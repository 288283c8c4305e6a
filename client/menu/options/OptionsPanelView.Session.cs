using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTCG.Settings;

// Signing in and out from the options.
public sealed partial class OptionsPanelView
{
    Label? sessionLabel;

    /// <summary>Signs the player out, or asks for the account; false when it can't now. None in an edition without accounts.</summary>
    public static Func<bool>? SessionAction { get; set; }

    void AddSessionButton()
    {
        if (SessionAction is null || WebDemo.Active) return;
        sessionLabel = AddButton("Btn_AccountOptions", null, ChangeSession).Node.Child("Label")?.Get<Label>();
        RefreshSession();
    }

    void RefreshSession()
    {
        if (sessionLabel.IsAlive()) (sessionLabel.Text, sessionLabel.Font) = (Loc.T(AccountStore.Current is null ? "options.login" : "account.logout"), Loc.CurrentFont());
    }

    void ChangeSession()
    {
        if (SessionAction?.Invoke() != true) return;
        Scenes.Find<MainMenuController>()?.CloseOptions();
        Node.GetInParents<PauseMenuView>()?.Close();
    }
}
