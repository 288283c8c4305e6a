using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

/// <summary>The player's own profile: how others see them, their decks, and their latest matches.</summary>
public sealed partial class ProfilePanel
{
    readonly Component host;
    readonly Node home;
    readonly Action? openAccounts;
    readonly Action? openFriends;

    AccountStore.Entry? entry;

    // The look as it is being chosen; only saving makes it the player's own.
    string oshi = ProfileLook.DefaultOshiName;
    string? avatar;
    string? frame;
    string favoriteCard = "";
    string favoriteDeck = "";
    int background;
    int backgroundBefore;

    /// <summary>The look is being saved; meanwhile it stays as it is.</summary>
    bool busy;

    /// <summary>The one open window that is for reading or writing.</summary>
    Node? textModal;

    /// <param name="host">Runs the questions to the service.</param>
    /// <param name="canvasRoot">Where the screen floats while no menu screen shows it.</param>
    public ProfilePanel(Component host, Node canvasRoot, Action? openAccounts, Action? openFriends)
    {
        (this.host, home, this.openAccounts, this.openFriends) = (host, canvasRoot, openAccounts, openFriends);
        Build();
    }

    /// <summary>What leads back when the profile is a screen of the menus.</summary>
    public Action? Closed { get; set; }

    public bool IsOpen => Alive && root.Active;

    public bool Alive => root.IsAlive();

    string ProfileKey => ProfileLook.PrefsKey(entry);

    string PresentationKey => ProfileLook.KeyOf(entry, "QRX.Profile.Bio.");

    /// <summary>Puts the profile into a menu screen, or lets it float again.</summary>
    public void AttachTo(Node? screen)
    {
        if (!Alive) return;
        root.SetParent(screen ?? home);
        root.Stretch();
        FitBox();
    }

    /// <summary>Shows the profile of an account, or of the player without one.</summary>
    public void Open(AccountStore.Entry? account)
    {
        var id = account?.Id ?? 0;
        if (pickerAccountId != id)
        {
            pickerStates.Clear();
            (favoriteDeckPosition, pickerAccountId) = (1, id);
        }
        entry = account;
        CloseTextWindow();
        Show(biography, App.Preferences.GetText(PresentationKey, Loc.T("profile.ui.welcome")));
        oshi = Kept(account?.Oshi, "Oshi", ProfileLook.DefaultOshiName);
        SelectedTalentTheme.Set(oshi);
        avatar = Kept(account?.Avatar, "Avatar");
        frame = AccountClient.Blank(Kept(account?.Frame, "Frame"));
        favoriteCard = Kept(null, "FavoriteCard");
        favoriteDeck = Kept(null, "FavoriteDeck");
        if (favoriteCard.Length == 0 && ProfileLook.AvatarId(DraftLook().Oshi) is { } first)
        {
            favoriteCard = first;
            Keep("FavoriteCard", first);
            App.Preferences.Save();
        }
        background = backgroundBefore = GameOptions.Background;
        ShowToast("");
        picker.Active = false;
        root.Active = true;
        FitBox();
        Repaint();
        RefreshShowcaseAndHistory();
        FirstVisitGuides.ProfileOpened(root, () => picker.Active || textModal.IsAlive() || themePrompt.IsAlive());
    }

    /// <summary>Leaves the profile. What was chosen and not saved is forgotten the next time it opens.</summary>
    /// <param name="keepBackground">Leaves a background that was only tried.</param>
    public void Close(bool keepBackground)
    {
        if (busy) return;
        Leave();
        if (!keepBackground && GameOptions.Background != backgroundBefore) GameOptions.Background = backgroundBefore;
        if (!Alive) return;
        if (root.Parent != home && Closed is not null) Closed();
        else root.Active = false;
    }

    /// <summary>Takes the profile out of the menu screen that the player has left.</summary>
    public void Hide()
    {
        if (busy) return;
        Leave();
        if (!Alive) return;
        root.Active = false;
        AttachTo(null);
    }

    /// <summary>On a screen of another shape everything is still there, if smaller.</summary>
    void FitBox()
    {
        var scale = MathF.Min(1, MathF.Min(root.Width / box.Width, root.Height / box.Height));
        box.Scale = new(scale, scale, 1);
    }

    void Leave()
    {
        RememberPicker();
        RememberFavoriteDeck();
        DismissThemePrompt();
    }

    void Repaint()
    {
        var look = DraftLook();
        preview.Paint(look, noAccount: entry is null);
        var fans = look.Fandom ?? (look.OshiName is { } name ? name + " Fan" : null);
        Show(friendsName, entry is null ? Loc.T("pcard.need_account") : Loc.T("friends.you", entry.Tag));
        Show(fanTitle, fans is null ? "" : $"\"{fans}\"");
        ApplyTalentTheme();
    }

    AccountStore.Entry Draft() => new() { Id = entry?.Id ?? 0, Name = entry?.Name ?? "", Serial = entry?.Serial, Oshi = oshi, Avatar = avatar, Frame = frame };

    ProfileLook.Look DraftLook() => ProfileLook.For(Draft(), useLocalPreferences: false);

    void ApplyTalentTheme() => ProfileTalentTheme.Apply(root, preview.Root);

    void CopyTag()
    {
        if (entry is not null) WebBrowserBridge.Copy(entry.Tag);
        ShowToast(entry is null ? Loc.T("profile.ui.no_name") : Loc.T("profile.ui.profile_copied", entry.Tag));
    }

    void OpenFriends()
    {
        if (openFriends is null) ShowToast(Loc.T("profile.ui.friends_main"));
        else openFriends();
    }

    void ShowToast(string message)
    {
        if (!status.IsAlive()) return;
        Show(status, message);
        PlaceToast();
    }

    /// <summary>What is said about a click in an open window stands there, above its buttons.</summary>
    void PlaceToast()
    {
        if (textModal.IsAlive()) status.Node.Place(Anchor.Center, new(0, -280), new(840, 36));
        else status.Node.Place(Anchor.Bottom, new(240, 14), new(1000, 40));
        status.Node.SetAsLastChild();
    }

    /// <summary>What an account says, or else this device's settings.</summary>
    string Kept(string? own, string setting, string otherwise = "") => string.IsNullOrEmpty(own) ? App.Preferences.GetText(ProfileKey + setting, otherwise) : own;

    void Keep(string setting, string? value) => App.Preferences.Set(ProfileKey + setting, value ?? "");

    static void Show(Label label, string? text) => (label.Font, label.Text) = (Loc.CurrentFont(), text ?? "");
}
