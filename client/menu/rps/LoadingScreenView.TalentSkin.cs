/*
 * Changes the screen between its usual look and that of one talent, and plays the throw and the
 * result in the latter. ApplyTalentSkin compares what is wanted with the skinned flag and puts the
 * look on or takes it off. RememberUsualLook has to run before that, as OnCreated makes sure,
 * because TakeOffSkin restores from what it stored. Throw and Settle read the same flag to choose
 * their movements.
 */
using System.Collections;
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Menu;

// One talent brings her own pictures of the signs along, and calmer movements.
public sealed partial class LoadingScreenView
{
    const string SkinPack = "KrosivelTeskavel";
    const string SkinTitleFont = "UI/Fonts/Spectral-SemiBold";
    const string HeaderAsset = "rps_header";
    const float TitleDrop = 14;
    const float BeatSeconds = 0.3f;
    const float BeatLift = 70;
    const float PopSeconds = 0.18f;
    const float SkinSettleSeconds = 0.45f;

    static readonly string[] SkinSigns = ["rps_rock_simple", "rps_paper_simple", "rps_scissors_approved"];

    Sprite?[] usualSigns = [];
    Sprite?[] usualButtons = [];
    Font? usualTitleFont;
    /// <summary>
    /// Stays false if a picture failed to load, so that the next ApplyTalentSkin tries again and
    /// the plain movements play until then.
    /// </summary>
    bool skinned;

    /// <summary>Wears the talent's look while it is chosen and there, and the usual one otherwise.</summary>
    public void ApplyTalentSkin()
    {
        // Whoever dresses all screens after a change of theme also meets those that were never shown.
        if (player is null) return;
        var wanted = TalentThemeAssets.IsSekkorin && TalentThemeAssets.Available;
        var hasHeader = SectionThemeAssets.Has(HeaderAsset);
        if (hasHeader) PrepareTitlePanel();
        // On the first change to the talent there may be no panel yet; PutOnSkin then makes it.
        if ((ChromeGroup?.Node ?? Node).Child("RpsTitlePanel") is { } panel) panel.Active = wanted || hasHeader;
        // The title keeps clear of that panel's rim.
        ThemePlace.Give(Title?.Node, static title => title.Position -= new Vector2(0, TitleDrop));
        if (!wanted)
        {
            // The usual pictures return before the plain look is configured, which happens on
            // every call without the talent, not just after a change.
            if (skinned) TakeOffSkin();
            ConfigurePlainLook();
        }
        else if (!skinned) PutOnSkin();
    }

    void RememberUsualLook()
    {
        // A copy, since PutOnSkin writes into SignSprites itself and would otherwise overwrite
        // what is remembered.
        usualSigns = [.. SignSprites];
        // A button without a picture leaves a null, so that the places still match those in
        // HandButtons.
        usualButtons = [.. HandButtons.Select(button => (button?.Target as Picture)?.Sprite)];
        usualTitleFont = Title?.Font;
    }

    void PutOnSkin()
    {
        skinned = true;
        for (var i = 0; i < SkinSigns.Length && i < SignSprites.Length; i++)
        {
            if (ThemePacks.Load(SkinPack, $"sekkorin/{SkinSigns[i]}.png") is not { } sign)
            {
                // The next attempt may find it.
                skinned = false;
                Log.Error("[RPS] Missing sprite: " + SkinSigns[i]);
                continue;
            }
            // Replaced even where there is no button, because ShowSigns takes the hands' pictures
            // from this array.
            SignSprites[i] = sign;
            if (HandButtons.ElementAtOrDefault(i) is not { Target: Picture image } button) continue;
            (image.Sprite, image.Color, image.PreserveAspect) = (sign, Color.White, true);
            button.Colors = button.Colors with { Normal = Color.White, Highlighted = Color.White, Pressed = Color.White, Selected = Color.White };
            RpsHoverAura.Attach(image, button);
        }
        if (skinned) LeavePlainLook();
        // The hands still show the old sprites until they are set again from SignSprites.
        ShowSigns(HandSign.Rock, HandSign.Rock);
        foreach (var icon in new[] { PlayerIcon, OpponentIcon })
        {
            if (icon is null) continue;
            (icon.Color, icon.PreserveAspect) = (Color.White, true);
            // Without a button the aura counts as usable and never turns green, so the hands keep
            // a steady blue light.
            RpsHoverAura.Attach(icon, null);
        }
        PrepareTitlePanel();
        if (TimerBar is not null) TimerBar.Color = SelectedTalentTheme.Accent;
        if (Title is not null) Title.Font = Loc.Current == Lang.Ja ? Loc.CurrentFont() : BuiltInAssets.Font(SkinTitleFont) ?? Title.Font;
    }

    void TakeOffSkin()
    {
        skinned = false;
        SignSprites = [.. usualSigns];
        // Relies on HandButtons being no longer than when the usual look was remembered.
        for (var i = 0; i < HandButtons.Count; i++)
            if (HandButtons[i]?.Target is Picture image) image.Sprite = usualButtons[i];
        if (Title is not null) Title.Font = usualTitleFont;
        ShowSigns(HandSign.Rock, HandSign.Rock);
    }

    void PrepareTitlePanel()
    {
        var host = ChromeGroup?.Node ?? Node;
        // Looked up by name first, so repeated calls reuse one panel.
        var panel = host.Child("RpsTitlePanel") ?? new Node("RpsTitlePanel", host);
        panel.Place(Anchor.Top, new(0, -150), new(1100, 200)).Pivot = Anchor.Center;
        panel.SetAsFirstChild();
        var picture = panel.GetOrAdd<Picture>();
        picture.Sprite = SectionThemeAssets.Has(HeaderAsset) ? SectionThemeAssets.For(picture, "Window", button: false) : SekkorinProfileAssets.For("Window", button: false);
        (picture.Type, picture.PixelsPerUnitMultiplier, picture.Color, picture.PointerTarget) = (PictureType.Sliced, 6, Color.White, false);
        SectionThemeAssets.Configure(picture);
    }

    IEnumerator ThrowInSkin(HandSign mine, HandSign theirs)
    {
        var version = presentationVersion;
        ShowSigns(HandSign.Rock, HandSign.Rock);
        // The sine starts and ends at 0 and reaches the full 70 at t = 0.5, so one swing joins the
        // next without a jump.
        for (var i = 0; i < Swings; i++) yield return PlayInGameTime(version, BeatSeconds, t => Pose(0, BeatLift * MathF.Sin(MathF.PI * t), 0, 1));
        // If the presentation has moved on during the swings, the signs must not be revealed in
        // it.
        if (!IsShowing(version)) yield break;
        ShowSigns(mine, theirs);
        // The opened hands start at 1.3 times their size and shrink to 1.
        yield return PlayInGameTime(version, PopSeconds, t => Pose(0, 0, 0, 1 + 0.3f * (1 - t)));
    }

    IEnumerator SettleInSkin(RpsOutcome outcome)
    {
        if (outcome == RpsOutcome.Tie) yield break;
        var version = presentationVersion;
        var (winner, loser) = outcome == RpsOutcome.LeftWins ? (player, opponent) : (opponent, player);
        // Nothing here brings the loser back; it stays faint until Reset or another Fade.
        loser.Fade(0.4f);
        yield return PlayInGameTime(version, SkinSettleSeconds, t =>
        {
            // Halfway through, the winner stands 24 higher at 1.22 times its size, and it ends at
            // rest again.
            var p = MathF.Sin(MathF.PI * t);
            winner.Pose(0, 24 * p, 0, 1 + 0.22f * p);
        });
    }
}
