using System.Text.RegularExpressions;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTCG.Desktop;

/// <summary>What the game does where no display is: the computer plays both seats of a match on a virtual screen.</summary>
static partial class VirtualMatch
{
    const int TurnsAPicture = 4;

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    /// <summary>Prints the game log while the match runs, and then where the pictures of the board lie.</summary>
    public static void Play(IReadOnlyList<StartHook> hooks)
    {
        List<string> pictures = [];
        GameLogView.Written += line => Console.WriteLine(Tag().Replace(line, ""));
        App.Start(hooks, BoardScene.Name);
        App.Step(0);
        var match = new UnattendedMatch(Scenes.Find<BoardScene>()!, Scenes.Find<TurnController>()!, Scenes.Find<GameStartController>()!);
        match.Play(turn =>
        {
            if (turn % TurnsAPicture == 0) Keep($"turn-{turn}.png");
        });
        Keep("result.png");
        Console.WriteLine($"\nPictures of the board:\n{string.Join('\n', pictures)}");

        void Keep(string name)
        {
            var path = Path.Combine(App.Folders.Data, name);
            using var picture = Renderer.CaptureSettled();
            File.WriteAllBytes(path, picture.ToPng());
            pictures.Add(path);
        }
    }
}
