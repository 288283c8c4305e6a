using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

// Keeping what was chosen: with the account service when somebody is signed in, and on this device.
public sealed partial class ProfilePanel
{
    void Save()
    {
        if (busy) return;
        if (GameOptions.Background != background) GameOptions.Background = background;
        if (entry is null) SaveLocally();
        else host.StartRoutine(SaveRoutine(entry));
    }

    IEnumerator SaveRoutine(AccountStore.Entry account)
    {
        SetBusy(true);
        SayWhileSaving(Loc.T("account.working"));
        AccountClient.Reply? reply = null;
        try
        {
            yield return AccountClient.SaveProfile(account.Token, oshi, avatar, frame, answer => reply = answer);
        }
        finally
        {
            SetBusy(false);
        }
        TakeSaved(account, reply);
    }

    internal void TakeSaved(AccountStore.Entry account, AccountClient.Reply? reply)
    {
        if (reply is { ok: true })
        {
            AccountStore.SetProfile(account, oshi, avatar, frame);
            SaveLocally();
        }
        else
            // The look stays on the screen, for another try.
            EndSaving("profile.save_failed");
    }

    void SaveLocally()
    {
        Keep("Oshi", oshi);
        Keep("Avatar", avatar);
        Keep("Frame", frame);
        EndSaving("profile.saved");
    }

    /// <summary>The favorite card and the background belong to this device; they need no service.</summary>
    void EndSaving(string said)
    {
        Keep("FavoriteCard", favoriteCard);
        App.Preferences.Save();
        Show(saveStatus, "");
        backgroundBefore = background;
        ClosePicker();
        ShowToast(Loc.T(said));
    }

    void SetBusy(bool on)
    {
        busy = on;
        if (saveButton.IsAlive()) saveButton.Interactable = !on;
    }

    void SayWhileSaving(string message)
    {
        ShowToast(message);
        if (saveStatus.IsAlive()) Show(saveStatus, message);
    }
}
