using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client;

/// <summary>The game's own content with a player who has just got it: no decks, no settings.</summary>
public sealed class PlayerFiles : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veska-player-").FullName;

    public PlayerFiles()
    {
        GameFiles.BeginWithAllCards();
        GameFiles.Begin(new() { Folders = App.Folders with { Data = folder } });
        DeckStorage.Reload();
        MatchHistory.Reload();
        CardFavorites.Reload();
        MenuReturn.Request(MenuReturn.Screen.Home, null);
    }

    public void Dispose()
    {
        GameFiles.Begin(new());
        Directory.Delete(folder, recursive: true);
        DeckStorage.Reload();
        MatchHistory.Reload();
        CardFavorites.Reload();
    }
}
