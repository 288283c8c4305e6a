using VeskaTCG.Decks;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Stands in for the menus: two start decks are drawn, and a match against the computer begins. After it comes the next.</summary>
public sealed class FirstMatch : Component
{
    public static void Build() => new Node("FirstMatch").Add<FirstMatch>();

    protected override void OnStarted()
    {
        MatchRequest.Clear();
        var decks = StartDecks.Sets.ToArray();
        Random.Shared.Shuffle(decks);
        MatchRequest.Set(StartDecks.Build(decks[0]), StartDecks.Build(decks[1]), null);
        MatchRequest.PlayerStarts = Random.Shared.Next(2) == 0;
        Scenes.Load(BoardScene.Name);
    }
}
