using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;

namespace VeskaTCG.Menu;

/// <summary>Shows a round of rock, paper, scissors, and the choice of who goes first. It decides nothing itself.</summary>
public sealed partial class LoadingScreenView : Component
{
    const float DimmedSign = 0.35f;
    const double LastSeconds = 3;

    static readonly Color HurryColor = new(1, 0.45f, 0.4f);
    static readonly Color CountdownColor = new(0.93f, 0.8f, 0.45f);

    // What the scene supplies. Whatever is missing is left out.
    public Node? Background { get; set; }
    public Label? Title { get; set; }
    public Label? Hint { get; set; }
    public Label? Countdown { get; set; }
    public Label? Result { get; set; }
    public Label? Status { get; set; }
    public Picture? TimerBar { get; set; }
    public Node? PlayerHand { get; set; }
    public Picture? PlayerIcon { get; set; }
    public Node? OpponentHand { get; set; }
    public Picture? OpponentIcon { get; set; }

    /// <summary>The names below the hands, which go with them.</summary>
    public Node? PlayerName { get; set; }
    public Node? OpponentName { get; set; }

    /// <summary>One for each sign, in the order of the signs.</summary>
    public IReadOnlyList<Button?> HandButtons { get; set; } = [];

    public Group? ChooserGroup { get; set; }

    /// <summary>The hands and everything written around them.</summary>
    public Group? ChromeGroup { get; set; }

    public Group? PickersGroup { get; set; }

    /// <summary>The pictures of the signs, in their order.</summary>
    public Sprite?[] SignSprites { get; set; } = [];

    /// <summary>The built-in pictures of the three signs.</summary>
    public static Sprite?[] BuiltInSigns() =>
        [.. new[] { "rock", "paper", "scissors" }.Select(static sign => BuiltInAssets.Sprite("EffectRps/hand_" + sign))];

    /// <summary>Everything as it stands before a sign is picked.</summary>
    public void PrepareRound(string title, string hint)
    {
        ApplyTalentSkin();
        Write(Title, title);
        ShowHint(hint);
        ShowResult(null);
        ShowSigns(HandSign.Rock, HandSign.Rock);
        ResetPresentation();
        ShowChrome(true);
        ShowPickers(true);
        ShowChooser(false);
        SetHandsEnabled(true);
        Picked(null);
    }

    /// <summary>What the player is to do now.</summary>
    public void ShowHint(string text) => Write(Hint, text);

    public void SetCountdown(double secondsLeft, double total)
    {
        Write(Countdown, ((int)Math.Ceiling(Math.Max(secondsLeft, 0))).ToString(System.Globalization.CultureInfo.InvariantCulture));
        if (Countdown is not null) Countdown.Color = secondsLeft <= LastSeconds ? HurryColor : CountdownColor;
        if (TimerBar is not null) TimerBar.FillAmount = total > 0 ? (float)(secondsLeft / total) : 0;
    }

    /// <summary>Marks the sign that the player has picked.</summary>
    public void Picked(HandSign? sign)
    {
        for (var i = 0; i < HandButtons.Count; i++)
        {
            if (HandButtons[i] is not { } button) continue;
            var chosen = sign == (HandSign)i;
            if (button.Target is { } image) image.Color = image.Color.WithAlpha(sign is null || chosen ? 1 : DimmedSign);
            button.Get<RpsSelectionFeedback>()?.SetPicked(chosen);
        }
    }

    public void SetHandsEnabled(bool on)
    {
        foreach (var button in HandButtons)
            if (button is not null) button.Interactable = on;
    }

    public void ShowChrome(bool on) => Show(ChromeGroup, on);

    public void ShowPickers(bool on) => Show(PickersGroup, on);

    public void ShowChooser(bool on) => Show(ChooserGroup, on);

    public void ShowResult(string? text) => Write(Result, text);

    public void SetStatus(string? text) => Write(Status, text);

    /// <summary>Both hands swing three times, and open.</summary>
    public IEnumerator Throw(HandSign mine, HandSign theirs)
    {
        SetHandsEnabled(false);
        yield return skinned ? ThrowInSkin(mine, theirs) : ThrowPlainly(mine, theirs);
    }

    /// <summary>Shows who has won the round.</summary>
    public IEnumerator Settle(RpsOutcome outcome) => skinned ? SettleInSkin(outcome) : SettlePlainly(outcome);

    /// <summary>Whether this picture shows one of the five signs, whose look is this screen's own affair.</summary>
    public bool OwnsSignGraphic(Drawable? image) =>
        image is not null && (image == PlayerIcon || image == OpponentIcon || HandButtons.Any(button => button?.Target == image));

    protected override void OnCreated()
    {
        RememberUsualLook();
        MeetHands();
        restOfBackground = Background?.Position ?? default;
        ApplyTalentSkin();
    }

    protected override void OnEnabled() => ApplyTalentSkin();

    protected override void OnDisabled() => ResetPresentation();

    protected override void OnUpdate() => Drift();

    void ShowSigns(HandSign mine, HandSign theirs)
    {
        Show(PlayerIcon, mine);
        Show(OpponentIcon, theirs);
    }

    void Show(Picture? icon, HandSign sign)
    {
        if (icon is not null && (int)sign >= 0 && (int)sign < SignSprites.Length) icon.Sprite = SignSprites[(int)sign];
    }

    static void Show(Group? group, bool on)
    {
        if (group is not null) (group.Alpha, group.BlocksPointer, group.Interactable) = (on ? 1 : 0, on, on);
    }

    static void Write(Label? label, string? text)
    {
        if (label is not null) label.Text = text ?? "";
    }
}
