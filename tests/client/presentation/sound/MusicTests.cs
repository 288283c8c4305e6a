/*
 * Tests the music list, the endless playback and the naming and presence of sound files. Files
 * sets up a list with two playable tunes for the first two tests; the last test checks the sounds
 * the game itself names.
 */
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class MusicTests
{
    const string Short = "sfx/draw.ogg";

    static byte[] Tune => File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "content", Short));

    [Fact]
    public void The_list_names_files_and_titles()
    {
        Files("");
        // Comments, blank lines, a missing file and an entry without a file name drop out. Spaces
        // are trimmed, and b.ogg, which has no title, is called b.
        Assert.Equal([("a.ogg", "Uno"), ("b.ogg", "b")], Music.ReadList(["  # nota | x", "", " a.ogg | Uno ", "b.ogg", "lost.ogg|Tres", "| nada"]));
    }

    [Fact]
    public void Pieces_follow_each_other_without_end_at_the_players_volume()
    {
        var files = Files("a.ogg|Uno\nbad.ogg|Roto\nb.ogg|Dos");
        files.Write("bgm/bad.ogg", [1, 2, 3]);
        var music = new Node("Music").Add<Music>();
        var heard = new List<string?>();
        // Runs for at most 8 simulated seconds. A title is noted only when it changes; bad.ogg,
        // three bytes that cannot be decoded, is logged and passed over.
        for (var i = 0; i < 400 && heard.Count < 4; i++)
        {
            if (heard.Count == 0 || heard[^1] != Music.NowPlaying) heard.Add(Music.NowPlaying);
            App.Step(0.02);
        }
        Assert.Equal(["Uno", "Dos", "Uno", "Dos"], heard);
        Assert.Contains(Log.Lines, line => line.Text.StartsWith("[Music] No se pudo cargar bad.ogg"));
        GameOptions.MusicVolume = 0.5f;
        // An option of 0.5 reaches the source as 0.3, without a further step.
        Assert.Equal(0.3f, music.Get<SoundSource>()!.Volume, 3);
    }

    /// <summary>
    /// Letters are put in lower case and digits kept, while spaces and punctuation go; 歌 leaves an
    /// empty name.
    /// </summary>
    [Theory]
    [InlineData("I'll Squish You! 2", "illsquishyou2")]
    [InlineData("歌", "")]
    public void A_skills_voice_is_filed_under_its_plain_letters(string skill, string file) => Assert.Equal(file, Sfx.Slug(skill));

    [Fact]
    public void The_game_brings_every_sound_it_plays()
    {
        GameFiles.Begin(new());
        Assert.All(Sfx.Emotes, emote => Assert.True(Sfx.Exists(emote.Path), emote.Path));
        Assert.True(PresentationManifest.TryParse(BuiltInAssets.Text("CardPresentation/effects_manifest")!, out var manifest));
        Assert.All(manifest.Profiles!, style => Assert.NotNull(PresentationManifest.Sound(style!)));
        Assert.True(Sfx.Exists("bgm/sekkorin_loading_web.ogg"));
        Assert.NotEmpty(Music.ReadList(File.ReadAllLines(Path.Combine(App.Folders.Content, Music.ListFile))));
    }

    static GameFiles Files(string list)
    {
        var files = new GameFiles(("bgm/bgm.txt", list));
        foreach (var name in new[] { "a", "b" }) files.Write($"bgm/{name}.ogg", Tune);
        return files;
    }
}
