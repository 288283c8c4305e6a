using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

public sealed class OverlayTests
{
    public OverlayTests()
    {
        GameFiles.BeginWithAllCards();
        AccountStore.Reload();
    }

    [Theory]
    [InlineData("1.2.10", "1.2.9", true)]
    [InlineData("1.2", "1.2.0", false)]
    [InlineData("0.0.5", "0.1.3", true)]
    [InlineData("soon", "1.0", false)]
    [InlineData(null, null, false)]
    public void Some_versions_are_newer(string? latest, string? current, bool newer) => Assert.Equal(newer, NoticeRules.IsNewer(latest, current));

    [Theory]
    [InlineData("", "1.0.0", false, false)]
    [InlineData("", "1.0.0", true, true)]
    [InlineData("1.0.0", "1.0.0", true, false)]
    [InlineData("1.0.0", "1.1.0", false, true)]
    public void News_of_a_version_are_for_those_who_knew_the_last_one(string lastSeen, string current, bool hadCode, bool shown) =>
        Assert.Equal(shown, NoticeRules.ShouldShowPatchNotes(lastSeen, current, hadCode));

    [Fact]
    public void A_notice_stays_closed_until_it_says_something_else()
    {
        var notices = new Node("Notices").Add<NoticeOverlay>();
        var strip = notices.Node.Child("Strip")!;
        notices.Show("  ", "0.0.1");
        Assert.False(strip.Active);
        notices.Show("Tournament tonight", null);
        Assert.True(strip.Active);
        strip.Child("Dismiss")!.Get<Button>()!.Click!();
        notices.Show("Tournament tonight", null);
        Assert.False(strip.Active);
        notices.Show("Tournament tonight", "99.0");
        Assert.True(strip.Active);
    }

    [Fact]
    public void An_invitation_that_was_declined_makes_way_for_the_next()
    {
        var inbox = new Node("Inbox").Add<RoomInviteInbox>();
        var toast = inbox.Node.Child("Toast")!;
        AccountClient.Reply From(params string[] names) =>
            new() { ok = true, invites = [null, .. names.Select(name => new AccountClient.InviteInfo { name = name, serial = "0001", room = "K7XQ" })] };
        inbox.Take(From("Ann", "Bob"));
        Assert.Equal(Loc.T("inbox.text", "Ann"), toast.Child("Text")!.Get<Label>()!.Text);
        inbox.Decline();
        Assert.False(toast.Active);
        inbox.Take(From("Ann", "Bob"));
        Assert.Equal(Loc.T("inbox.text", "Bob"), toast.Child("Text")!.Get<Label>()!.Text);
        inbox.Take(new() { reason = "offline" });
        Assert.True(toast.Active);
        inbox.Take(From("Ann"));
        Assert.False(toast.Active);
    }

    [Fact]
    public void The_next_player_finds_neither_a_typed_password_nor_the_last_ones_friends()
    {
        AccountStore.Remember(new() { Id = 1, Name = "Ann", Serial = "0001", Token = "first" });
        var overlay = new Node("Accounts").Add<AccountOverlay>();
        var (friends, password) = (overlay.Node.GetInChildren<FriendsListPanel>(includeInactive: true)!, overlay.Node.Find("Password")!.Get<TextField>()!);
        AccountClient.Reply known = new() { ok = true, friends = [new() { name = "Cy", serial = "0003" }] };
        friends.Take(known);
        var late = AccountStore.ForCurrent(friends.Take);
        overlay.Open(forced: false);
        password.Text = "half a secret";
        overlay.Close();
        AccountStore.Remember(new() { Id = 2, Name = "Bob", Serial = "0002", Token = "second" });
        late(known);
        Assert.Equal(("", -1), (password.Text, friends.Count));
    }

    [Fact]
    public void Whoever_signs_out_finds_the_full_name_in_the_form_after_a_restart_too()
    {
        AccountStore.Remember(new() { Id = 7, Name = "Ann", Serial = "0042", Token = "token" });
        var overlay = new Node("Accounts").Add<AccountOverlay>();
        NameIn(overlay).Text = "Ann";
        overlay.Open(forced: false);
        Input.Click(overlay.Node.Find("LogOut")!);
        App.Step();
        foreach (var form in new[] { overlay, new Node("Next").Add<AccountOverlay>() })
        {
            form.Open(forced: false);
            Assert.Equal((null, "Ann#0042"), (AccountStore.Current, NameIn(form).Text));
        }

        static TextField NameIn(AccountOverlay form) => form.Node.Child("AccountPanel")!.Find("Name")!.Get<TextField>()!;
    }

    [Fact]
    public void The_profile_leads_to_the_other_accounts_of_this_device()
    {
        foreach (var id in new[] { 1, 2 }) AccountStore.Remember(new() { Id = id, Name = "Ann", Serial = $"000{id}", Token = $"token-{id}" });
        var overlay = new Node("Accounts").Add<AccountOverlay>();
        overlay.Node.Find("ProfileBox")!.GetInChildren<Button>(includeInactive: true)!.Click!();
        App.Step();
        Input.Click(overlay.Node.Find("BtnAccounts")!);
        App.Step();
        Input.Click(overlay.Node.Find("Accounts")!.Find("Use")!);
        App.Step();
        Assert.Equal(("Ann#0001", Loc.T("friends.you", "Ann#0001")), (AccountStore.Current!.Tag, overlay.Node.Find("FriendsWidget")!.Find("Content")!.Get<Label>()!.Text));
    }

    [Fact]
    public void A_sign_in_without_a_token_is_none_and_one_that_expired_is_asked_for_again()
    {
        var overlay = new Node("Accounts").Add<AccountOverlay>();
        var panel = overlay.Node.Child("AccountPanel")!;
        string Status() => panel.Find("Status")!.Get<Label>()!.Text;
        AccountClient.Reply SignIn(string? token) => new() { ok = true, token = token, account = new() { id = 7, name = "Ann", serial = "0042" } };
        overlay.Open(forced: false);
        overlay.TakeSignIn(SignIn(null), registered: false);
        Assert.Equal((Loc.T("account.error_server"), null), (Status(), AccountStore.Current));
        overlay.TakeSignIn(new() { reason = "too_many_attempts", retry_after = 61 }, registered: false);
        Assert.Equal(Loc.T("account.error_too_many", 2), Status());

        overlay.TakeSignIn(SignIn("token"), registered: false);
        Assert.Equal(("Ann#0042", false), (AccountStore.Current!.Tag, panel.Active));
        overlay.TakeProfile(AccountStore.Current, new() { reason = "offline" });
        Assert.NotNull(AccountStore.Current);
        overlay.TakeProfile(AccountStore.Current, new() { reason = "no_session" });
        Assert.Equal((null, true, "Ann#0042", Loc.T("account.session_expired")), (AccountStore.Current, panel.Active, panel.Find("Name")!.Get<TextField>()!.Text, Status()));
    }
}
