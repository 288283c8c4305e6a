using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Shows the player's oshi with her name.</summary>
public sealed class OshiDisplayView : Component
{
    // What the scene supplies; built here unless it does.
    public Picture? OshiImage { get; set; }
    public Label? OshiNameText { get; set; }

    public void UpdateOshiDisplay()
    {
        var look = ProfileLook.For(AccountStore.Current);
        if ((look.Avatar ?? look.Oshi) is not { } card || look.Oshi is null) return;
        OshiImage?.Color = Color.White;
        CardArtBinding.WithFoil(OshiImage, card, thumbnail: false, priority: 1);
        if (OshiNameText is not null) (OshiNameText.Text, OshiNameText.Font) = (CardText.Name(look.Oshi), Loc.CurrentFont());
    }

    protected override void OnEnabled()
    {
        if (OshiImage is null) Build();
        UpdateOshiDisplay();
    }

    void Build()
    {
        OshiImage = new Node("Oshi", Node).Place(Anchor.Right, default, new(Node.Height * 63 / 88, Node.Height))
            .Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget, picture.Enabled) = (true, false, false));
        var words = new Node("Words", Node).Stretch(right: OshiImage.Node.Width + 16);
        // Between two choices of decks the card could be anybody's.
        new Node("Whose", words).Stretch(bottom: Node.Height / 2).Write(Style.Small, TextAlignment.LowerRight, Style.Gold).Node.Add<LocText>().SetKey("menu.your_oshi");
        OshiNameText = new Node("Name", words).Stretch(top: Node.Height / 2).Write(Style.Body, TextAlignment.UpperRight, Style.Paper).Fit(13);
    }
}
