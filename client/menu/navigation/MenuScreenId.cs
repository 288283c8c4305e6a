namespace VeskaTCG.Menu;

/// <summary>The screens of the menus.</summary>
public enum MenuScreenId
{
    Language = 0,
    Home = 1,
    AiOpponent = 2,
    PlayerDeck = 3,
    Loading = 4,
    DeckList = 5,
    OshiPick = 6,
    MainDeck = 7,
    History = 8,
    Multiplayer = 9,
    MultiplayerHub = 10,
    Profile = 11,
    TutorialEntry = 12,
    MetaDecks = 13,
    MetaRecipes = 14,
}
