/*
 * Carries signing up, in and out from the window to AccountClient and back into AccountStore.
 * Submit starts a request and TakeSignIn takes its reply, storing the account or showing the
 * reason in the status line. LogOut and EndSession both go through Forget, which drops the account
 * and prepares the window for signing in again.
 */
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTCG.Online;

// Signing up, in and out.
public sealed partial class AccountOverlay
{
    /// <summary>The window makes a new account; otherwise it signs in with one.</summary>
    bool registering = AccountStore.LastTag.Length == 0;
    /// <summary>
    /// True from Submit until TakeSignIn, and blocks a second request meanwhile. Every request must
    /// therefore end in TakeSignIn.
    /// </summary>
    bool busy;

    /// <param name="forced">The player can't go on without an account.</param>
    public void Open(bool forced)
    {
        // Must come before Repaint, which skips the window while it is hidden.
        panel.Active = true;
        Say(!GateConfig.HasService ? GateConfig.NoServiceKey : forced ? "account.required" : null);
        Repaint();
    }

    /// <summary>Another account of this device, or one more.</summary>
    void OpenAccounts()
    {
        SetMode(register: false);
        Open(forced: false);
    }

    public void Close()
    {
        // The password doesn't outlast the window; the name stays for the next time.
        passField.SetQuietly("");
        panel.Active = false;
    }

    /// <summary>What to tell whoever could not sign in.</summary>
    public static string ErrorKey(string? reason) => reason switch
    {
        "unknown_code" or "need_tag" or "name_full" or "bad_password" or "bad_login" or "bad_name" or ServiceRequest.Offline => "account.error_" + reason,
        _ => "account.error_server",
    };

    /// <summary>
    /// Rounds up and gives at least 1: 60 seconds make 1 minute, 61 make 2, and 0 still makes 1.
    /// </summary>
    internal static int MinutesToWait(int seconds) => Math.Max(1, (seconds + 59) / 60);

    void SetMode(bool register)
    {
        registering = register;
        Repaint();
    }

    void Submit()
    {
        if (busy) return;
        // Only the name is trimmed; the password goes out exactly as typed.
        var name = nameField.Text.Trim();
        if (name.Length == 0 || passField.Text.Length == 0)
        {
            Say("account.fill_both");
            return;
        }
        var register = registering;
        // Set before the routine starts, so that a reply delivered at once can still clear it.
        busy = true;
        Say("account.working");
        // Each callback carries its own mode, so changing tabs while waiting doesn't alter how the
        // reply is read.
        StartRoutine(register
            ? AccountClient.Register(name, passField.Text, reply => TakeSignIn(reply, registered: true))
            : AccountClient.Login(name, passField.Text, reply => TakeSignIn(reply, registered: false)));
    }

    /// <summary>
    /// An ok reply counts only with a positive id, a name, a serial and a token; otherwise nothing
    /// is stored and a server error is shown.
    /// </summary>
    internal void TakeSignIn(AccountClient.Reply reply, bool registered)
    {
        busy = false;
        if (reply is { ok: false, reason: "too_many_attempts" }) Say("account.error_too_many", MinutesToWait(reply.retry_after));
        else if (!reply.ok) Say(ErrorKey(reply.reason));
        else if (reply.account is not { id: > 0 } account || string.IsNullOrWhiteSpace(account.name) || string.IsNullOrWhiteSpace(account.serial)
            || string.IsNullOrWhiteSpace(reply.token)) Say("account.error_server");
        else
        {
            var entry = AccountClient.ToEntry(reply)!;
            AccountStore.Remember(entry);
            // Closing first means that Repaint only touches the corner. The message goes to the
            // main menu, if there is one, because the status line is hidden by now.
            Close();
            Repaint();
            Scenes.Find<MainMenuController>()?.Notice(
                Loc.T(!registered ? "account.signed_in" : reply.existing ? "account.code_has_account" : "account.created_signed_in", entry.Tag));
        }
    }

    /// <summary>The device forgets the account at once; the service is told, and need not answer.</summary>
    void LogOut(AccountStore.Entry account)
    {
        StartRoutine(AccountClient.Logout(account.Token, static _ => { }));
        Forget(account);
    }

    /// <summary>The way back in stands ready: the full name, which hardly anybody knows by heart.</summary>
    void Forget(AccountStore.Entry account)
    {
        AccountStore.Forget(account);
        nameField.SetQuietly(account.Tag);
        SetMode(register: false);
    }

    /// <summary>
    /// Any failure other than "no_session" leaves both the account and its stored look untouched.
    /// </summary>
    internal void TakeProfile(AccountStore.Entry account, AccountClient.Reply reply)
    {
        if (reply is { ok: false, reason: "no_session" }) EndSession(account);
        else if (reply is { ok: true, profile: { } profile })
            AccountStore.SetProfile(account, AccountClient.Blank(profile.oshi), AccountClient.Blank(profile.avatar), AccountClient.Blank(profile.frame));
    }

    void EndSession(AccountStore.Entry account)
    {
        friendsPanel.Close();
        Forget(account);
        Open(forced: true);
        // Has to come last, because Open writes a status text of its own, which this one replaces.
        Say("account.session_expired");
    }

    void Say(string? key, params object?[] holes) => (status.Font, status.Text) = (Loc.CurrentFont(), key is null ? "" : Loc.T(key, holes));
}
