/*
 * Shows one scene of the game through its own launcher, or lists the scenes when the first word is
 * missing or is a switch. For a scene, it takes --lang out of the words and passes the rest on
 * with a scratch data folder and two more start hooks. The launcher's result is the exit code; a
 * bad language gives 2.
 */
using VeskaTcg.Platform;
using VeskaTcg.Tools.Looks;
using VeskaTCG.Desktop;
using VeskaTCG.Localization;

const string Usage = """
    Shows any screen of the game, filled as it is in use.

      ./look SCENE                    in a window
      ./look SCENE --shot FILE.png    as a picture; needs no display

      --lang en|es|ja    the language (en)
      --size WxH         the size of the picture (1920x1080)

    The game's other switches work too. Unless --data names a folder, nothing is kept.

    Scenes:
    """;

List<string> words = [.. args];
if (words is not [var scene, ..] || scene.StartsWith('-'))
{
    // The launcher doesn't run on this path, so its first hooks must run here for their scenes to
    // be listed.
    foreach (var hook in StartHooks.All.Where(hook => hook.Phase == StartPhase.First)) hook.Run();
    AddLooks();
    Console.WriteLine($"{Usage}\n{string.Join('\n', Scenes.Names.Order(StringComparer.Ordinal).Chunk(5).Select(row => "  " + string.Concat(row.Select(name => name.PadRight(24))).TrimEnd()))}");
    return 0;
}

var language = Lang.En;
if (words.IndexOf("--lang") is >= 0 and var at)
{
    // With --lang as the last word this gets null and fails, so RemoveRange below always has two
    // words to take.
    if (!Enum.TryParse(words.ElementAtOrDefault(at + 1), ignoreCase: true, out language))
    {
        Console.Error.WriteLine("--lang needs en, es or ja after it.");
        return 2;
    }
    words.RemoveRange(at, 2);
}

// Scenes sign in made-up accounts and record made-up matches, which the player's own folder must not see.
var scratch = Directory.CreateTempSubdirectory("looks-");
try
{
    // "NAME --lang ja --shot a.png" arrives as "--data FOLDER --scene NAME --shot a.png".
    return Launcher.Run(
        ["--data", scratch.FullName, "--scene", .. words],
        [.. StartHooks.All, new(StartPhase.First, AddLooks), new(StartPhase.BeforeScene, () => Loc.Use(language, remember: true))]);
}
finally
{
    scratch.Delete(recursive: true);
}

static void AddLooks()
{
    Scenes.Add(Gallery.Name, Gallery.Build);
    Scenes.Add(BoardTable.Name, BoardTable.Build);
    Scenes.Add(CardTable.Name, CardTable.Build);
    PanelLooks.AddScenes();
    MenuLooks.AddScenes();
    ProfileLooks.AddScenes();
    OnlineLooks.AddScenes();
}
