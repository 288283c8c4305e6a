using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// The favorite card, and the decks that the player has played with.
public sealed partial class ProfilePanel
{
    const float ShowcaseWidth = 328;
    const float ShowcaseHeight = 455;

    static readonly Color EmptyArt = new(0.05f, 0.1f, 0.18f, 0.5f);

    Showcase favoriteCardPlace = null!;
    Showcase favoriteDeckPlace = null!;
    Showcase lastDeckPlace = null!;
    Showcase bestDeckPlace = null!;

    /// <summary>Counts the questions for matches; only the latest one's answer is shown.</summary>
    int statsRequest;

    /// <summary>One of the four large cards.</summary>
    sealed record Showcase(Picture Art, Label Name, Label Footer);

    void BuildShowcase()
    {
        favoriteCardPlace = CreateShowcaseCard("Showcase_Oshi", 520, "profile.ui.favorite_card", () => OpenPicker(Tab.Favorite, resetPosition: false));
        favoriteDeckPlace = CreateShowcaseCard("Showcase_Fav", 864, "profile.ui.favorite_deck", OpenFavoriteDeck);
        lastDeckPlace = CreateShowcaseCard("Showcase_Last", 1208, "profile.ui.last_deck", null);
        bestDeckPlace = CreateShowcaseCard("Showcase_Best", 1552, "profile.ui.best_deck", null);
        BuildHistory();
    }

    Showcase CreateShowcaseCard(string name, float x, string key, Action? click)
    {
        var card = new Node(name, box).Place(Anchor.TopLeft, new(x, -56), new(ShowcaseWidth, ShowcaseHeight));
        Dress(card, "frame_showcase_card.png", new(44), 1.5f, new(0.04f, 0.1f, 0.18f, 0.92f));
        if (click is not null) card.Add<Button>().Click = click;
        var art = new Node("CardArt", card).Place(Anchor.Top, new(0, -58), new(ShowcaseWidth - 36, ShowcaseHeight - 140))
            .Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget, picture.Color) = (true, false, EmptyArt));
        Line("HeaderTag", 426, 18, Cyan).Node.Add<LocText>().SetKey(key);
        var caption = Line("CardName", 54, 16, Style.Paper);
        var footer = Line("FooterTag", 28, 16, new(1, 0.85f, 0.4f));
        Show(caption, Loc.T(key));
        Show(footer, Loc.T("profile.ui.no_rate"));
        return new(art, caption, footer);

        Label Line(string id, float height, float size, Color color)
        {
            var label = new Node(id, card).Place(Anchor.Bottom, new(0, height - 13), new(ShowcaseWidth - 40, 26)).Write(size, color: color, bold: true).Fit(10);
            label.RichText = false;
            return label;
        }
    }

    void RefreshShowcaseAndHistory()
    {
        if ((ProfileLook.AvatarCard(favoriteCard) ?? DraftLook().Oshi) is { } card)
        {
            favoriteCardPlace.Art.Color = Color.White;
            CardArtBinding.WithFoil(favoriteCardPlace.Art, card, thumbnail: true, priority: 1);
            Show(favoriteCardPlace.Name, CardText.Name(card));
            Show(favoriteCardPlace.Footer, card.Rarity);
        }
        var ticket = ++statsRequest;
        if (string.IsNullOrEmpty(entry?.Token)) PopulateStatsAndHistory(ProfileStats.Local());
        else host.StartRoutine(AccountClient.ListMatches(entry.Token, reply => TakeMatches(ticket, reply)));
    }

    internal void TakeMatches(int ticket, AccountClient.Reply? reply)
    {
        if (Alive && ticket == statsRequest) PopulateStatsAndHistory((reply is { ok: true } ? reply.matches : null) ?? [.. ProfileStats.Local()]);
    }

    /// <summary>Only matches against other players count here.</summary>
    void PopulateStatsAndHistory(IEnumerable<ProfileStats.Record?> matches)
    {
        var records = matches.OfType<ProfileStats.Record>().Where(static record => record.online).ToList();
        var summary = ProfileStats.Compute(records);
        var chosen = DeckStorage.ById(favoriteDeck);
        var favorite = chosen is null ? summary.Favorite
            : ProfileStats.Compute(records.Where(record => record.deck == chosen.Name && record.oshi == chosen.OshiCardNumber)).Favorite
                ?? new() { Deck = chosen.Name, Oshi = chosen.OshiCardNumber };
        PopulateDeckCard(favorite, favoriteDeckPlace, "profile.ui.favorite_deck");
        if (chosen?.Oshi is not null) CardArtBinding.WithFoil(favoriteDeckPlace.Art, chosen.ArtOf(chosen.OshiCardNumber), thumbnail: true, priority: 1);
        PopulateDeckCard(summary.Last, lastDeckPlace, "profile.ui.last_deck");
        PopulateDeckCard(summary.Best, bestDeckPlace, "profile.ui.best_deck");
        PopulateHistory(records);
        ApplyTalentTheme();
    }

    static void PopulateDeckCard(ProfileStats.DeckLine? line, Showcase place, string fallbackKey)
    {
        if (string.IsNullOrEmpty(line?.Deck))
        {
            CardArtBinding.Clear(place.Art);
            (place.Art.Enabled, place.Art.Color) = (true, EmptyArt);
            Show(place.Name, Loc.T(fallbackKey));
            Show(place.Footer, Loc.T("profile.ui.no_rate"));
            return;
        }
        place.Art.Color = Color.White;
        CardArtBinding.WithFoil(place.Art, CardCatalog.ByNumber(line.Oshi), thumbnail: true, priority: 1);
        Show(place.Name, line.Deck);
        Show(place.Footer, Loc.T("profile.ui.rate", line.Percent, line.Wins, line.Played - line.Wins));
    }
}
