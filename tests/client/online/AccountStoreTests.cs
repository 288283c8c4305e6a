/*
 * Checks what the device remembers between runs: accounts, their tokens, profile settings and a
 * tester's rights, split between App.Preferences and App.Secrets. The stores are static, so Reload
 * plays the part of a restart by making them read what was saved. The constructor runs before
 * every case, begins the app first and then reloads the accounts, and from there on counts each
 * change that the store reports.
 */
using VeskaTcg.Platform;
using VeskaTCG.Online;
using VeskaTCG.Qa;

namespace VeskaTcg.Tests.Client.Online;

public sealed class AccountStoreTests
{
    int changes;

    public AccountStoreTests()
    {
        App.Begin();
        AccountStore.Reload();
        AccountStore.Changed += Count;
    }

    [Fact]
    public void Accounts_are_there_again_after_a_restart_and_their_tokens_are_kept_apart()
    {
        Assert.Null(AccountStore.Current);
        foreach (var id in new[] { 1, 2, 3 }) AccountStore.Remember(new() { Id = id, Name = "Ann", Serial = $"000{id}", Token = $"token-{id}" });
        // Id 3 is already there, so this replaces its entry: the count stays at three and the
        // token becomes the newer one.
        AccountStore.Remember(new() { Id = 3, Name = "Ann", Serial = "0003", Token = "newer", Oshi = "DOLu" });
        Assert.Equal((3, "newer"), (AccountStore.All.Count, AccountStore.Token));
        AccountStore.Forget(AccountStore.All[0]);
        // The comparison minds upper and lower case, so a property called Token may be in the
        // text, but a value such as token-2 may not.
        Assert.DoesNotContain("token", App.Preferences.GetText("QRX.Accounts"), StringComparison.Ordinal);

        AccountStore.Reload();
        Assert.Equal(("Ann#0003", "newer", "DOLu"), (AccountStore.Current!.Tag, AccountStore.Token, AccountStore.Current.Oshi));
        Assert.Equal("DOLu", App.Preferences.GetText("QRX.Profile.3.Oshi"));
        // No other account moves up when the current one is forgotten: one is left in the list,
        // yet Current is null, and the secret is gone too.
        AccountStore.Forget(AccountStore.Current);
        Assert.Equal((null, 1, null), (AccountStore.Current, AccountStore.All.Count, App.Secrets.Get("account.3")));
    }

    /// <summary>
    /// Current is a place in the list, not an id: 0 finds the account with id 4, while 7 lies past
    /// a list of one. A null entry, a null list and broken JSON all end in an empty token instead
    /// of an exception.
    /// </summary>
    [Theory]
    [InlineData("{\"Current\":0,\"Accounts\":[{\"Id\":4,\"Name\":\"Old\",\"Serial\":\"0001\",\"Token\":\"in the clear\"}]}", "in the clear")]
    [InlineData("{\"Current\":7,\"Accounts\":[null]}", "")]
    [InlineData("{\"Accounts\":null}", "")]
    [InlineData("{broken", "")]
    public void What_an_older_or_damaged_file_holds_is_read_as_far_as_it_goes(string text, string token)
    {
        App.Preferences.Set("QRX.Accounts", text);
        AccountStore.Reload();
        Assert.Equal(token, AccountStore.Token);
        // Saving writes the text anew, and that is what takes a token read from it out of the
        // settings.
        AccountStore.Save();
        Assert.DoesNotContain("in the clear", App.Preferences.GetText("QRX.Accounts"));
    }

    [Fact]
    public void A_profile_that_stays_the_same_is_no_news()
    {
        var ann = new AccountStore.Entry { Id = 5, Name = "Ann", Oshi = "DOLu" };
        // Ann isn't remembered yet, so even a different oshi raises nothing.
        AccountStore.SetProfile(ann, "ELuV", null, null);
        Assert.Equal(0, changes);
        AccountStore.Remember(ann);
        AccountStore.SetProfile(ann, "DOLu", null, null);
        Assert.Equal(1, changes);
        // With the saved text gone, the same oshi does count as a change and is written again,
        // which brings the count to 2.
        App.Preferences.Remove("QRX.Profile.5.Oshi");
        AccountStore.SetProfile(ann, "DOLu", null, null);
        Assert.Equal((2, "DOLu"), (changes, App.Preferences.GetText("QRX.Profile.5.Oshi")));
    }

    [Fact]
    public void A_testers_rights_are_told_when_they_change_and_end_with_the_code()
    {
        TesterAccess.Reload();
        var told = 0;
        void Tell() => told++;
        TesterAccess.Changed += Tell;
        App.Preferences.Set(GateConfig.CodeKey, "STAR-1");
        TesterAccess.Set(true);
        // Granting twice tells once; Forget below tells the second time and clears the code as
        // well.
        TesterAccess.Set(true);
        Assert.Equal((1, true), (told, TesterAccess.Granted));
        TesterAccess.Forget();
        TesterAccess.Changed -= Tell;
        Assert.Equal((2, false, ""), (told, TesterAccess.Granted, GateConfig.TesterCode));
    }

    [Fact]
    public void A_testers_code_moves_out_of_the_settings()
    {
        App.Preferences.Set(GateConfig.CodeKey, "STAR-1");
        // The order matters, since a tuple is evaluated from left to right: reading TesterCode
        // moves the code, and only then is it missing from the preferences and found among the
        // secrets.
        Assert.Equal(("STAR-1", false, "STAR-1"), (GateConfig.TesterCode, App.Preferences.Has(GateConfig.CodeKey), App.Secrets.Get(GateConfig.CodeKey)));
    }

    [Fact]
    public void Another_service_gets_nothing_that_the_first_has_given_and_coming_back_finds_it()
    {
        const string Home = "https://play.example.org", Other = "https://other.example.org";
        // As every older game has left it.
        App.Preferences.Set(GateConfig.AddressKey, Home);
        App.Preferences.Set("QRX.Accounts", """{"Current":0,"Accounts":[{"Id":4,"Name":"Ann","Serial":"0001"}]}""");
        App.Preferences.Set("gate.tester", 1);
        App.Preferences.Set("QRX.Profile.4.Oshi", "DOLu");
        App.Secrets.Set("account.4", "home token");
        App.Secrets.Set(GateConfig.CodeKey, "STAR-1");

        Begin(Other);
        Assert.Equal(("", "", false), (AccountStore.Token, GateConfig.TesterCode, TesterAccess.Granted));
        // Bea has the same id at the other service as Ann at the first, so anything kept by id
        // alone would mix the two up.
        var bea = new AccountStore.Entry { Id = 4, Name = "Bea", Serial = "0002", Token = "other token" };
        AccountStore.Remember(bea);
        AccountStore.SetProfile(bea, "Amrisel", null, null);
        GateConfig.TesterCode = "MOON-2";
        // The first address is Home written differently: scheme and host ignore case, and 443 is
        // the usual port of https. It must therefore find Ann again, with everything that was
        // hers.
        foreach (var (address, tag, token, code, tester, oshi) in new[] { ("HTTPS://Play.Example.org:443/", "Ann#0001", "home token", "STAR-1", true, "DOLu"), (Other, "Bea#0002", "other token", "MOON-2", false, "Amrisel") })
        {
            Begin(address);
            Assert.Equal((tag, token, code, tester), (AccountStore.Current?.Tag, AccountStore.Token, GateConfig.TesterCode, TesterAccess.Granted));
            Assert.Equal(oshi, App.Preferences.GetText(ProfileLook.PrefsKey(AccountStore.Current) + "Oshi"));
        }

        static void Begin(string address)
        {
            // The address comes first, because what both reloads find depends on the service
            // chosen.
            GateConfig.Choose(address);
            AccountStore.Reload();
            TesterAccess.Reload();
        }
    }

    /// <summary>
    /// Plain http passes only for this machine itself. In the last two cases localhost is just the
    /// start of a longer host name, or the user name in front of the host example.org.
    /// </summary>
    [Theory]
    [InlineData("https://play.example.org", true)]
    [InlineData("http://localhost:5230", true)]
    [InlineData("http://127.0.0.1:5230", true)]
    [InlineData("http://[::1]:5230", true)]
    [InlineData("http://play.example.org", false)]
    [InlineData("http://192.168.1.4", false)]
    [InlineData("http://localhost.example.org", false)]
    [InlineData("http://localhost@example.org", false)]
    public void A_password_never_leaves_the_machine_in_the_clear(string address, bool used)
    {
        App.Preferences.Set(GateConfig.AddressKey, address);
        // A refused address reads as empty, and NoServiceKey then gives the reason.
        Assert.Equal(used ? address : "", GateConfig.BaseUrl);
        if (!used) Assert.Equal("mp.needs_https", GateConfig.NoServiceKey);
    }

    void Count() => changes++;
}
