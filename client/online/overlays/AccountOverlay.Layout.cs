/*
 * Builds and paints the account overlay: a corner chip with profile box, friends buttons and
 * sign-in button, and a window for registering, signing in and switching accounts. Build makes the
 * nodes once and must run before anything is painted. After that Repaint brings them in line with
 * AccountStore and the registering flag, with PaintChip and PaintFriends doing the corner part.
 * Clicks lead to Submit, SetMode, LogOut and Open, which work on the same fields.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

public sealed partial class AccountOverlay
{
    const int Order = 850;
    const int LongestTag = 21;
    const int LongestPassword = 64;
    /// <summary>
    /// Distance from the top of one saved account to the next. The buttons are 46 high, which
    /// leaves a gap of 8.
    /// </summary>
    const float RowPitch = 54;

    /// <summary>
    /// The fields from here on stay null until Build has filled them, in spite of their types.
    /// </summary>
    Node chip = null!;
    ProfileBoxView profileBox = null!;
    ProfilePanel profilePanel = null!;
    FriendsPanel friendsPanel = null!;
    FriendsListPanel friendsList = null!;
    Label friendsLabel = null!;
    Label friendsListLabel = null!;
    Node signIn = null!;
    Node panel = null!;
    Node savedTitle = null!;
    Node accounts = null!;
    Label status = null!;
    TextField nameField = null!;
    TextField passField = null!;
    LocText nameHint = null!;
    Button createTab = null!;
    Button loginTab = null!;

    void Build()
    {
        Scenes.Keep(Node);
        Node.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (Order, CanvasFit.Whole));
        BuildChip();
        friendsPanel = new(this, Node) { Changed = OnFriendsChanged };
        profilePanel = NewProfilePanel();
        BuildPanel();
    }

    void BuildChip()
    {
        chip = new Node("Chip", Node).Stretch();
        profileBox = ProfileBoxView.Build(chip, Anchor.TopLeft, new(12, -14), 0.8f);
        profileBox.Button.Click = OpenProfile;
        // The lambda reads friendsPanel only when clicked, so this button can be made before Build
        // creates that panel.
        friendsLabel = AddCornerButton("Btn_Friends", 0, () => friendsPanel.Open());
        friendsListLabel = AddCornerButton("Btn_FriendList", 64, () => friendsList.Toggle());
        // Sits in the same place as Btn_Friends. That works because PaintFriends shows the one
        // only with a token and the other only without.
        signIn = AddCornerButton("Btn_SignIn", 0, () => Open(forced: false)).Node.Parent!;
        signIn.Child("Label")!.Add<LocText>().SetKey("options.login");
        friendsList = FriendsListPanel.Build(Node, friendsListLabel.Node.Parent!);
        friendsList.Changed = PaintFriends;
        chip.Active = false;
    }

    /// <summary>
    /// Returns the caption, not the button, so callers reach the button's node through the
    /// caption's parent. The 0.8 repeats the factor given to ProfileBoxView.Build; change both
    /// together, or the buttons no longer line up with the box.
    /// </summary>
    Label AddCornerButton(string name, float below, Action click)
    {
        var button = new Node(name, chip).Place(Anchor.TopLeft, new(24 + 0.8f * ProfileBoxView.Width, -22 - below), new(210, 54)).AddButton(out var caption, 22, Style.Panel);
        button.Click = click;
        return caption;
    }

    void BuildPanel()
    {
        panel = new Node("AccountPanel", Node).Stretch();
        new Node("Veil", panel).Stretch().Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.7f));
        var box = MenuPanel.Box(panel, new(760, 780));
        MenuPanel.Line(box, "Title", 22, 50, Style.Title, Style.Paper, bold: true).Node.Add<LocText>().SetKey("account.title");
        createTab = AddButton(box, "TabCreate", new(-170, -90), new(320, 52), "account.create", () => SetMode(register: true));
        loginTab = AddButton(box, "TabLogin", new(170, -90), new(320, 52), "account.login", () => SetMode(register: false));
        nameField = new Node("Name", box).Place(Anchor.Top, new(0, -162), new(660, 58)).AddField("account.name_hint");
        // AddField has already put a LocText on the placeholder. It is kept because Repaint gives
        // it another key when the mode changes.
        nameHint = nameField.Placeholder!.Node.Get<LocText>()!;
        passField = new Node("Password", box).Place(Anchor.Top, new(0, -232), new(660, 58)).AddField("account.password_hint");
        (nameField.Limit, passField.Limit, passField.Masked) = (LongestTag, LongestPassword, true);
        // Starts with the last tag used, matching registering, which begins as false when there is
        // such a tag.
        nameField.SetQuietly(AccountStore.LastTag);
        nameField.Submitted = _ => passField.Focus();
        passField.Submitted = _ => Submit();
        AddButton(box, "Submit", new(0, -304), new(320, 60), "account.submit", Submit, Style.Act);
        status = new Node("Status", box).Place(Anchor.Top, new(0, -372), new(680, 64)).Write(Style.Body, color: Style.Warn).Fit(14);

        savedTitle = new Node("SavedTitle", box).Place(Anchor.Top, new(0, -440), new(660, 32)).Write(Style.Body, TextAlignment.MiddleLeft, Style.Muted).Node;
        savedTitle.Add<LocText>().SetKey("account.saved");
        var area = new Node("Saved", box).Place(Anchor.Top, new(0, -472), new(700, 210));
        area.Add<Picture>(catcher => catcher.Color = Color.Clear);
        area.Add<Clip>();
        // Anchored to both upper corners, so its width follows the area and Repaint only has to
        // set the height.
        accounts = new Node("Accounts", area) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top };
        area.Add<ScrollView>(view => view.Content = accounts).VerticalBar = area.AddScrollBar();
        MenuPanel.CloseButton(box, Close);
        panel.Active = false;
    }

    static Button AddButton(Node box, string name, Vector2 position, Vector2 size, string key, Action click, Color? color = null) =>
        new Node(name, box).Place(Anchor.Top, position, size).AddButton(key, click, 22, color);

    /// <summary>
    /// Paints the corner every time, but the window only while it is open; whoever opens it must
    /// set panel.Active first. The account rows are thrown away and made anew, so the mark of the
    /// current account can't go stale. Three accounts need 54 * 3 + 20 = 182 and fit into the area
    /// of 210; four need 236 and have to be scrolled.
    /// </summary>
    void Repaint()
    {
        PaintChip();
        if (!panel.Active) return;
        ButtonSelectionFeedback.SetChosen(createTab, registering);
        ButtonSelectionFeedback.SetChosen(loginTab, !registering);
        nameHint.SetKey(registering ? "account.name_hint" : "account.tag_hint");
        savedTitle.Active = AccountStore.All.Count > 0;
        accounts.DestroyChildren();
        accounts.Size = new(0, RowPitch * AccountStore.All.Count + 20);
        for (var i = 0; i < AccountStore.All.Count; i++) AddAccount(AccountStore.All[i], -10 - RowPitch * i);
    }

    void AddAccount(AccountStore.Entry account, float y)
    {
        var current = account == AccountStore.Current;
        // RichText is off for the name, so that signs in a tag are shown as they are and not read
        // as markup.
        var use = new Node("Use", accounts).Place(Anchor.TopLeft, new(20, y), new(430, 46)).AddButton(out var name, Style.Body);
        (name.RichText, name.Text) = (false, (current ? "● " : "") + account.Tag);
        // Switching leaves the window open, and the status line tells which account was taken.
        use.Click = () =>
        {
            AccountStore.Use(account);
            Say("account.welcome", account.Tag);
        };
        ButtonSelectionFeedback.SetChosen(use, current);
        var leave = new Node("LogOut", accounts).Place(Anchor.TopLeft, new(464, y), new(200, 46)).AddButton(out var caption, Style.Body);
        caption.Text = Loc.T("account.logout");
        leave.Click = () => LogOut(account);
    }

    void PaintChip()
    {
        var account = AccountStore.Current;
        // Without a current account the box is still painted, with noAccount set.
        profileBox.Paint(ProfileLook.For(account, null, null, true), noAccount: account is null);
        PaintFriends();
    }

    void OnFriendsChanged()
    {
        PaintFriends();
        friendsList.Refresh();
    }

    /// <summary>
    /// Copes with friendsPanel or friendsList still being null, as they are created at different
    /// steps of Build. A negative Count is shown as "-", while 0 is shown as a number.
    /// </summary>
    void PaintFriends()
    {
        // Friends are found through the service, and with an account.
        friendsLabel.Node.Parent!.Active = friendsListLabel.Node.Parent!.Active = AccountStore.Token.Length > 0;
        // Without a service there is nothing to sign in to, so a player with no token then sees
        // neither this button nor the friends buttons.
        signIn.Active = AccountStore.Token.Length == 0 && GateConfig.HasService;
        var received = friendsPanel?.Received ?? 0;
        (friendsLabel.Font, friendsLabel.Text) = (Loc.CurrentFont(), "+ " + Loc.T("friends.button") + (received > 0 ? $" ({received})" : ""));
        friendsLabel.Color = received > 0 ? Style.Warn : Style.Paper;
        (friendsListLabel.Font, friendsListLabel.Text) = (Loc.CurrentFont(), Loc.T("friends.list_button", friendsList is { Count: >= 0 } list ? list.Count : "-"));
    }
}
