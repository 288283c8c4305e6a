/*
 * Checks how a profile's look is put together from the account, this device's settings, saved
 * decks and played matches, and what takes the place of anything missing. Most cases go through
 * ProfileLook.For; the others test the slugs, frame list and card ids that it builds on. Several
 * expect exact counts and names, so they change with the game's data.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

public sealed class ProfileLookTests
{
    public ProfileLookTests() => AccountStore.Reload();

    /// <summary>
    /// Letters become small, apostrophes vanish without a gap, and a run of other signs makes one
    /// underscore: the plus and two spaces in the second name give a single one. Nothing is left of
    /// a name made only of signs.
    /// </summary>
    [Theory]
    [InlineData("Krosivel Tesk'avel", "krosivel_teskavel")]
    [InlineData("Kravmo+  Helmuvras", "kravmo_helmuvras")]
    [InlineData("AMRISEL", "amrisel")]
    [InlineData("'+!", "")]
    [InlineData(null, "")]
    public void Files_are_named_after_talents(string? name, string slug) => Assert.Equal(slug, ProfileLook.Slug(name));

    [Fact]
    public void Frames_stand_in_the_order_of_the_picker()
    {
        var ids = ProfileLook.Frames.Select(static frame => frame.Id).ToList();
        Assert.Equal((72, 72, "krosivel_teskavel"), (ids.Count, ids.Distinct().Count(), ids[6]));
        // The first nine frames have an order of their own; from the tenth on they are sorted by
        // id.
        Assert.Equal(ids.Skip(9).Order(StringComparer.Ordinal), ids.Skip(9));
        // Of the 55 talents with a fandom, two have no frame under their slug.
        Assert.Equal((55, 2), (ProfileLook.Fandoms.Count, ProfileLook.Fandoms.Count(static pair => ProfileLook.FrameById(ProfileLook.Slug(pair.Talent)) is null)));
    }

    [Fact]
    public void Who_has_chosen_nothing_is_a_fan_of_the_usual_talent()
    {
        var look = ProfileLook.For(null, [], []);
        Assert.Equal((ProfileLook.DefaultOshiName, "krosivel_teskavel", "Melkarin"), (look.OshiName, look.Frame?.Id, look.Fandom));
        Assert.Equal(("ui/oshi_symbols/krosivel_teskavel.png", look.Oshi), (look.SymbolPath, look.Avatar));
    }

    [Fact]
    public void This_devices_settings_fill_in_only_for_its_own_player()
    {
        var me = new AccountStore.Entry { Id = 5, Name = "Ana" };
        AccountStore.Remember(me);
        App.Preferences.Set("QRX.Profile.5.Oshi", "DOLu");
        // The account itself names no oshi, so the setting saved for id 5 steps in. It doesn't
        // when local settings are switched off, nor for id 6, who isn't the current player.
        Assert.Equal("DOLu", ProfileLook.For(me, [], []).OshiName);
        Assert.Equal(ProfileLook.DefaultOshiName, ProfileLook.For(me, [], [], useLocalPreferences: false).OshiName);
        Assert.Equal(ProfileLook.DefaultOshiName, ProfileLook.For(new() { Id = 6, Name = "Bo" }, [], []).OshiName);
    }

    /// <summary>
    /// "none" is a choice and shows no frame, whereas an unknown id or null falls back to the frame
    /// of the oshi, here dolu.
    /// </summary>
    [Theory]
    [InlineData("none", null)]
    [InlineData("amrisel", "amrisel")]
    [InlineData("gone", "dolu")]
    [InlineData(null, "dolu")]
    public void A_frame_is_the_chosen_one_or_the_oshis(string? chosen, string? shown) =>
        Assert.Equal(shown, ProfileLook.For(new() { Oshi = "DOLu", Frame = chosen }, [], []).Frame?.Id);

    [Fact]
    public void An_avatar_is_one_printing_of_a_card()
    {
        // Takes a number with at least two printings, so that the second can be told from the card
        // that the bare number finds.
        var (number, printings) = CardCatalog.All.GroupBy(static card => card.CardNumber!).Select(static group => (group.Key, group.ToList())).First(static group => group.Item2.Count > 1);
        Assert.Same(printings[1], ProfileLook.AvatarCard(ProfileLook.AvatarId(printings[1])));
        Assert.Same(CardCatalog.ByNumber(number), ProfileLook.AvatarCard(number));
        Assert.Null(ProfileLook.AvatarCard(number + ".x"));
    }

    [Fact]
    public void The_deck_played_last_lends_its_art()
    {
        var oshi = ProfileLook.OshiByName("dolu")!;
        var deck = new SavedDeck { OshiCardNumber = oshi.CardNumber };
        // The match without a deck is passed over, and the deck of the next one wins over the
        // saved deck.
        Assert.Same(deck, ProfileLook.DefaultDeck([new()], [new() { PlayerDeck = null }, new() { PlayerDeck = deck }]));
        Assert.Same(deck.ArtOf(oshi.CardNumber), ProfileLook.For(new() { Oshi = "DOLu" }, [deck], []).Avatar);
    }
}
