using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>A player's badge at the board: a round picture that opens the sounds to send, or what can be done about the rival.</summary>
public sealed class BoardProfileView
{
    public const float Circle = 100;
    public const float NameGap = 12;
    public const float NameWidth = 165;

    const float ArtHeight = 250;
    const float ArtWidth = 178.97728f;
    const float MenuRow = 8;
    const float PopupWidth = 580;
    const float PopupHeight = 292;

    /// <summary>Beside the rival's popup, for the menu of the match and its clock.</summary>
    const float MenuRoom = 224;

    static readonly Color Gold = new(0.93f, 0.8f, 0.45f, 0.95f);
    static readonly Color TitleColor = new(0.96f, 0.84f, 0.5f);
    static readonly Color Backing = new(0.04f, 0.05f, 0.14f);

    readonly Node popup;

    BoardProfileView(Node root, Node popup) => (Root, this.popup) = (root, popup);

    public Node Root { get; }

    /// <param name="corner">The badge's lower-left corner on the board.</param>
    /// <param name="rival">The other player's badge; it has no sounds, but the three actions at the end.</param>
    /// <param name="sounds">What the player can call, in the order of their numbers.</param>
    /// <param name="addFriend">Asks the service, and tells whether the request is on its way.</param>
    public static BoardProfileView Build(Node board, Vector2 corner, bool rival, ProfileLook.Look? look, IReadOnlyList<string>? sounds, Action<int>? playSound,
        Action? mute, Action<Action<bool>>? addFriend, Action? viewCard)
    {
        var root = new Node(rival ? "RivalProfile" : "PlayerProfile", board).Place(Anchor.BottomLeft, corner, new(Circle));
        new Node("Ring", root).Stretch(-4, -4, -4, -4).Add<Picture>(ring => ring.PointerTarget = false).ShowSliced(Disc(Circle + 8), 1, Gold);
        var mask = new Node("Mask", root).Stretch();
        mask.Add<Clip>(clip => clip.Corner = Circle / 2);
        var disc = mask.Add<Picture>();
        disc.ShowSliced(Disc(Circle), 1, Backing);
        // By this the light behind the button knows that it is round.
        disc.PreserveAspect = true;
        // The phone's layout would make a button of it that is as large as a thumb, and it is that already.
        mask.Add<MobileUiElement>(element => element.ButtonApplied = true);
        var art = new Node("Art", mask).Place(Anchor.Top, new(0, 20), new(ArtWidth, ArtHeight)).Add<Picture>(picture => (picture.PointerTarget, picture.Enabled) = (false, false));
        CardArtBinding.Bind(art, look?.Avatar, thumbnail: false, priority: 1);
        AddName(root, rival, look?.Name);

        var popup = rival ? RivalPopup(board, corner, look, mute, addFriend, viewCard) : SoundMenu(board, corner, sounds ?? [], playSound);
        root.Add<BoardProfileResponsiveLayout>(layout => layout.Setup(root, popup, corner, rival));
        var view = new BoardProfileView(root, popup);
        mask.Add<Button>();
        view.ShowPopup(false);
        return view;
    }

    public void TogglePopup() => ShowPopup(!popup.Active);

    public void ShowPopup(bool show)
    {
        if (!popup.IsAlive()) return;
        popup.Active = show;
        if (show) popup.SetAsLastChild();
        // By its name the back key knows what leads back.
        Root.Child("Mask")?.Get<Button>()?.Click = show ? Close : TogglePopup;
    }

    void Close() => ShowPopup(false);

    /// <summary>Puts the name on the side where the board leaves room for it.</summary>
    public void PlaceName(bool left)
    {
        if (Root.Child("Name") is not { } name) return;
        name.AnchorMin = name.AnchorMax = left ? Anchor.Left : Anchor.Right;
        name.Pivot = left ? Anchor.Right : Anchor.Left;
        name.Position = new(left ? -NameGap : NameGap, 0);
        name.Get<Label>()?.Alignment = left ? TextAlignment.MiddleRight : TextAlignment.MiddleLeft;
    }

    static Sprite Disc(float width) => SoftShape.Rectangle(width / 2);

    static void AddName(Node root, bool rival, string? text)
    {
        var name = new Node("Name", root) { Size = new(NameWidth, 40) };
        var label = name.Write(26, color: Color.White, bold: true).Fit(14);
        (label.RichText, label.Text) = (false, text ?? "");
        name.Add<Outline>(outline => (outline.Color, outline.Offset) = (Color.Black.WithAlpha(0.9f), new(1.5f, -1.5f)));
        name.Add<KeepClear>();
        new BoardProfileView(root, name).PlaceName(left: rival);
    }

    static Node Popup(Node board, string name, Vector2 position, Vector2 size)
    {
        var popup = new Node(name, board).Place(Anchor.BottomLeft, position, size);
        popup.Add<KeepClear>();
        return popup.Surface(Style.Panel.WithAlpha(0.98f));
    }

    /// <summary>As wide as its longest line, up to a limit; longer ones wrap and make their button higher.</summary>
    static Node SoundMenu(Node board, Vector2 corner, IReadOnlyList<string> sounds, Action<int>? playSound)
    {
        var phone = MobileUi.On;
        var (width, widest, lowest) = (phone ? 420f : 340f, phone ? 520f : 460f, phone ? 64f : 52f);
        var menu = Popup(board, "SoundMenu", corner + new Vector2(0, Circle + NameGap), new(width, 50));
        var captions = new List<Label>();
        for (var i = 0; i < sounds.Count; i++)
        {
            var index = i;
            var button = AddButton(menu, $"Sound{i}", default, new(width - 24, 64), out var caption);
            caption.Text = sounds[i];
            MobileUi.GrowText(caption);
            button.Click = () => playSound?.Invoke(index);
            captions.Add(caption);
            width = MathF.Max(width, MathF.Min(widest, caption.PreferredWidth + 80));
        }
        var title = new Node("Title", menu).Place(Anchor.Top, new(0, -8), new(width - 20, 34)).Write(22, color: TitleColor, bold: true);
        title.Node.Add<LocText>().SetKey("profile.sounds");

        var y = 52f;
        foreach (var caption in captions)
        {
            var button = caption.Node.Parent!.Place(Anchor.Top, new(0, -y), new(width - 24, lowest));
            ButtonCaptionLayout.FitLabel(caption);
            var room = button.Width - 2 * ButtonCaptionLayout.HorizontalInset(button.Width);
            var text = new TextStyle(caption.Font ?? Font.Default, caption.FontSize) { Bold = caption.Bold }.Measure(caption.Text, room).Y;
            button.Height = MathF.Max(lowest, MathF.Ceiling(phone ? text / 0.64f : text + 16));
            ButtonCaptionLayout.FitLabel(caption);
            if (phone) button.GetOrAdd<MobileUiElement>().ButtonApplied = true;
            y += button.Height + MenuRow;
        }
        menu.Size = new(width, y + 4);
        return menu;
    }

    static Node RivalPopup(Node board, Vector2 corner, ProfileLook.Look? look, Action? mute, Action<Action<bool>>? addFriend, Action? viewCard)
    {
        var popup = Popup(board, "RivalProfilePopup", new(corner.X + Circle - MenuRoom - PopupWidth, corner.Y - PopupHeight - 10), new(PopupWidth, PopupHeight));
        var plate = ProfileBoxView.Build(popup, Anchor.Top, new(0, -10), 1);
        plate.Button.Interactable = viewCard is not null;
        plate.Button.Click = viewCard;
        plate.Paint(look, noAccount: false);

        var muted = false;
        AddButton(popup, "Mute", new(-138, 12), new(256, 52), out var sign).Click = () =>
        {
            muted = !muted;
            mute?.Invoke();
            sign.Text = Loc.T(muted ? "profile.muted" : "profile.mute");
        };
        sign.Text = Loc.T("profile.mute");

        var ask = AddButton(popup, "AddFriend", new(138, 12), new(256, 52), out var friend);
        friend.Text = Loc.T("profile.add_friend");
        ask.Interactable = addFriend is not null;
        if (addFriend is null) friend.Color = Color.White.WithAlpha(0.4f);
        ask.Click = () =>
        {
            (ask.Interactable, friend.Text) = (false, Loc.T("account.working"));
            addFriend?.Invoke(sent => (ask.Interactable, friend.Text) = (!sent, Loc.T(sent ? "profile.friend_sent" : "profile.add_friend")));
        };
        return popup;
    }

    static Button AddButton(Node popup, string name, Vector2 position, Vector2 size, out Label caption)
    {
        var button = new Node(name, popup).Place(Anchor.Bottom, position, size).AddButton(out caption, Style.Body);
        caption.RichText = false;
        return button;
    }
}
