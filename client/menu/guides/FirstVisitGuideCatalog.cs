using VeskaTCG.Online;

namespace VeskaTCG.Menu;

/// <summary>What the guides for a first visit show, step by step.</summary>
public static class FirstVisitGuideCatalog
{
    public const string Menu = "menu";
    public const string Library = "library";
    public const string Deck = "deck";
    public const string Profile = "profile";

    /// <summary>Begins the name of an element that may lie outside the step's screen.</summary>
    public const string Anywhere = "global:";

    static readonly Step Welcome = new(MenuScreenId.Home, "welcome");
    static readonly Step Builder = new(MenuScreenId.Home, "menu.builder", "Btn_DeckBuilder");
    static readonly Step Computer = new(MenuScreenId.Home, "menu.ai", "Btn_VsAI");
    static readonly Step Options = new(MenuScreenId.Home, "menu.options", Anywhere + "Btn_Options");
    static readonly Step Tutorial = new(MenuScreenId.Home, "menu.tutorial", "Btn_TutorialQuick");

    static readonly Step[] MenuSteps =
    [
        Welcome, Builder, Computer,
        new(MenuScreenId.Home, "menu.multiplayer", "Btn_Multiplayer"),
        new(MenuScreenId.Home, "menu.meta", "Btn_MetaDecks"),
        new(MenuScreenId.Home, "menu.profile", Anywhere + "ProfileBox"),
        new(MenuScreenId.Home, "menu.friends", Anywhere + "Btn_FriendList") { Applies = static () => AccountStore.Token.Length > 0 },
        Options, Tutorial,
        new(MenuScreenId.Home, "menu.reports", Anywhere + "Btn_Report"),
    ];

    static readonly Step[] DemoMenuSteps = [Welcome, Builder, Computer, new(MenuScreenId.Home, "menu.demo", "Btn_Multiplayer"), Tutorial, Options];

    static readonly Step[] DeckSteps =
    [
        new(MenuScreenId.OshiPick, "deck.inspect_oshi", "oshi.grid", "inspect_oshi"),
        new(MenuScreenId.OshiPick, "deck.choose_oshi", "oshi.add", "choose_oshi"),
        new(MenuScreenId.OshiPick, "deck.continue", "Btn_Next", "continue_deck"),
        new(MenuScreenId.MainDeck, "deck.name", "NameField", "name_deck"),
        new(MenuScreenId.MainDeck, "deck.catalog", "main.grid", "inspect_card"),
        new(MenuScreenId.MainDeck, "deck.preview", "main.detail"),
        new(MenuScreenId.MainDeck, "deck.add", "main.add", "add_card"),
        new(MenuScreenId.MainDeck, "deck.remove", "main.remove", "remove_card"),
        new(MenuScreenId.MainDeck, "deck.cheers", "Main_Cheers", "show_cheers"),
        new(MenuScreenId.MainDeck, "deck.counts", "Center"),
        new(MenuScreenId.MainDeck, "deck.cosmetics", "Btn_Cosmetics"),
        new(MenuScreenId.MainDeck, "deck.save", "Btn_Save", "save_deck"),
    ];

    static readonly Step[] ProfileSteps =
    [
        new(MenuScreenId.Profile, "profile.intro", "ProfileBox"),
        new(MenuScreenId.Profile, "profile.oshi", "BtnSelectFan", "profile_picker"),
        new(MenuScreenId.Profile, "profile.look", "BtnAvatar"),
        new(MenuScreenId.Profile, "profile.bio", "BtnEditBio"),
        new(MenuScreenId.Profile, "profile.favorites", "Showcase_Fav"),
        new(MenuScreenId.Profile, "profile.history", "HistTitle"),
        new(MenuScreenId.Profile, "profile.code", "BtnCopyCode"),
        new(MenuScreenId.Profile, "profile.friends", "BtnOpenFriends"),
    ];

    /// <summary>The first step of the deck guide that belongs to the screen with the other cards.</summary>
    public static int FirstMainDeckStep { get; } = Array.FindIndex(DeckSteps, static step => step.Screen == MenuScreenId.MainDeck);

    /// <summary>What a new deck asks for anew.</summary>
    public static IEnumerable<string> DeckActions => DeckSteps.Select(static step => step.Action).OfType<string>();

    /// <param name="demo">For the web edition, which leaves out what it doesn't have.</param>
    public static IReadOnlyList<Step> Steps(string guide, bool demo) => guide switch
    {
        Menu => demo ? DemoMenuSteps : MenuSteps,
        Library =>
        [
            new(MenuScreenId.DeckList, demo ? "library.import_demo" : "library.import", "DeckCodeField"),
            new(MenuScreenId.DeckList, "library.manage", "shelf"),
            new(MenuScreenId.DeckList, "library.create", "Tile_New", "new_deck"),
        ],
        Deck => DeckSteps,
        Profile when !demo => ProfileSteps,
        _ => [],
    };

    public static IEnumerable<string> Guides(bool demo) => demo ? [Menu, Library, Deck] : [Menu, Library, Deck, Profile];

    /// <summary>The guide to a screen, if it has one.</summary>
    public static string? GuideTo(MenuScreenId screen, bool demo) => screen switch
    {
        MenuScreenId.Home => Menu,
        MenuScreenId.DeckList => Library,
        MenuScreenId.OshiPick or MenuScreenId.MainDeck => Deck,
        MenuScreenId.Profile when !demo => Profile,
        _ => null,
    };

    /// <summary>One thing to tell the player.</summary>
    /// <param name="Key">The text's key after "guide.".</param>
    /// <param name="Target">The element that it is about.</param>
    /// <param name="Action">What the player has to do before it goes on.</param>
    public sealed record Step(MenuScreenId Screen, string Key, string? Target = null, string? Action = null)
    {
        /// <summary>Whether this player has what it is about; a step about something absent is left out.</summary>
        public Func<bool> Applies { get; init; } = static () => true;
    }
}
