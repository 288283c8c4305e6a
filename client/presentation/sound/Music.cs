using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Plays the music of its list, one piece after the other, from the start of the game to its end.</summary>
public sealed class Music : Component
{
    public const string ListFile = "bgm/bgm.txt";
    public const string Folder = "bgm";

    /// <summary>Music at its full volume leaves room for the other sounds.</summary>
    const float Gain = 0.6f;
    const float RetrySeconds = 1;

    static Music? instance;

    SoundSource source = null!;
    List<(string File, string Title)> tracks = [];
    int index = -1;

    /// <summary>The title of what is playing.</summary>
    public static string? NowPlaying { get; private set; }

    /// <summary>Starts the music; nobody would hear it without a window.</summary>
    public static void Boot()
    {
        if (instance.IsAlive() || App.Window is NoWindow) return;
        var node = new Node("Music");
        Scenes.Keep(node);
        node.Add<Music>();
    }

    /// <summary>A line is a file's name, or that and a title with "|" between them. Lines with "#" are notes.</summary>
    internal static List<(string File, string Title)> ReadList(IEnumerable<string> lines)
    {
        var list = new List<(string, string)>();
        foreach (var line in lines.Select(line => line.Trim()).Where(line => line.Length > 0 && line[0] != '#'))
        {
            var parts = line.Split('|', 2, StringSplitOptions.TrimEntries);
            if (parts[0] != "" && CardArtLibrary.Resolve($"{Folder}/{parts[0]}") is not null)
                list.Add((parts[0], parts.Length > 1 ? parts[1] : Path.GetFileNameWithoutExtension(parts[0])));
        }
        return list;
    }

    protected override void OnCreated()
    {
        instance = this;
        source = Node.Add<SoundSource>();
        SetVolume(GameOptions.MusicVolume);
        GameOptions.MusicVolumeChanged += SetVolume;
        tracks = WebDemo.Active ? [("sekkorin_loading_web.ogg", "Krosivel Tesk'avel — Loading BGM")]
            : CardArtLibrary.Resolve(ListFile) is { } list ? ReadList(StreamingFiles.ReadAllLines(list))
            : [];
        if (tracks.Count > 0) StartRoutine(PlayAll());
    }

    protected override void OnDestroyed() => GameOptions.MusicVolumeChanged -= SetVolume;

    void SetVolume(float volume) => source.Volume = volume * Gain;

    IEnumerator PlayAll()
    {
        while (true)
        {
            index = (index + 1) % tracks.Count;
            var (file, title) = tracks[index];
            // The web edition asks for its one track without looking first; if that fails, it says so and waits.
            if ((WebDemo.Active ? Path.Combine(App.Folders.Content, Folder, file) : CardArtLibrary.Resolve($"{Folder}/{file}")) is not { } path)
            {
                yield return null;
                continue;
            }
            try
            {
                source.Sound = Sound.Stream(path);
            }
            catch (Exception failure)
            {
                Log.Warning($"[Music] No se pudo cargar {file}: {failure.Message}");
                source.Sound = null;
            }
            if (source.Sound is null)
            {
                yield return Wait.RealSeconds(RetrySeconds);
                continue;
            }
            source.Loop = WebDemo.Active;
            source.Play();
            NowPlaying = title;
            do yield return null;
            while (source.IsPlaying || App.Sound.Paused);
            source.Stop();
        }
    }
}
