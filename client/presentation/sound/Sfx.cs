using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Plays the short sounds of the match. One whose file isn't there stays silent.</summary>
public sealed class Sfx : Component
{
    /// <summary>By the number that the other player's device is told.</summary>
    public static readonly Emote[] Emotes =
    [
        new("together_amrisel", "Together we are AMRISEL"),
        new("hallo_hallo_miv_miv", "Hallo hallo miv miv"),
        new("im_relquara", "I'm Relquara"),
        new("im_dekkorin", "I'm Dekkorin"),
        new("im_not_a_tarsquill", "I'm not a tarsquill"),
    ];

    static readonly Dictionary<string, Sound> Cache = [];
    static Sfx? instance;

    SoundSource source = null!;

    public static Sfx Instance
    {
        get
        {
            if (instance.IsAlive()) return instance;
            var node = new Node("Sfx");
            Scenes.Keep(node);
            return instance = node.Add<Sfx>(sfx => sfx.source = node.Add<SoundSource>());
        }
    }

    public static bool Exists(string? relativePath) => !string.IsNullOrEmpty(relativePath) && CardArtLibrary.Resolve(relativePath) is not null;

    public static void Play(string? relativePath)
    {
        if (string.IsNullOrEmpty(relativePath)) return;
        try
        {
            if (!Cache.TryGetValue(relativePath, out var sound))
            {
                if (CardArtLibrary.Resolve(relativePath) is not { } path) return;
                Cache[relativePath] = sound = Sound.Load(path);
            }
            Instance.source.PlayOnce(sound);
        }
        catch (Exception failure)
        {
            Log.Warning($"[Sfx] No se pudo cargar {relativePath}: {failure.Message}");
        }
    }

    /// <summary>The oshi's voice when she uses a skill.</summary>
    public static void OshiSkill(CardDefinition? oshi, string? skillName)
    {
        if (oshi is not null && !string.IsNullOrEmpty(skillName)) Play($"sfx/cards/{oshi.CardNumber}/{Slug(skillName)}.ogg");
    }

    public static void PlayEmote(int index)
    {
        if (index >= 0 && index < Emotes.Length) Play(Emotes[index].Path);
    }

    /// <summary>A name as its file spells it: only its plain letters and digits.</summary>
    public static string Slug(string text) => string.Concat(text.ToLowerInvariant().Where(char.IsAsciiLetterOrDigit));
}
