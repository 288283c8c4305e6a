using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine;

/// <summary>Notes which cards' effects the tests have seen act. The game's home screen shows how many there are.</summary>
static class EffectRecord
{
    static readonly HashSet<string> Acted = [];

    static EffectRecord() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Write(PathOf());

    public static void Watch()
    {
        AbilityContext.Opened += static (source, _) => Note(source, AbilityContext.CurrentAbility);
        // What only strengthens an art is never opened.
        AbilityContext.DamageObserved += static (source, ability, _, _, _) => Note(source, ability);
    }

    public static void Note(CardInstance? source, string? ability)
    {
        if (string.IsNullOrEmpty(ability) || source is not { Definition: { CardNumber: { } number } card }) return;
        var isPlain = card.Arts.Any(art => art.Name == ability && string.IsNullOrWhiteSpace(art.Text));
        // To be attached is not yet to act.
        var isOnItsWay = card.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan && !source.Owner.Stage.All().Any(member => member.Attached.Contains(source));
        if (!isPlain && !isOnItsWay) Acted.Add(number);
    }

    /// <summary>A run of a few tests sees little, so the record is only written when it grows.</summary>
    static void Write(string path)
    {
        var effects = CardEffectRegistry.BuildFromAssemblies(typeof(ICardEffect).Assembly);
        var (acted, total) = (Acted.Count(effects.HasCustomEffect), effects.CustomEffectCount);
        if (!File.Exists(path) || (acted - (int)JsonNode.Parse(File.ReadAllText(path))!["confirmed"]!) * 100 < total) return;
        var percent = acted == total ? 100 : Math.Min(Math.Floor(acted * 1000d / total + 0.5) / 10, 99.9);
        File.WriteAllText(path, string.Create(CultureInfo.InvariantCulture,
            $$"""{"schema": 1, "confirmed": {{acted}}, "total": {{total}}, "percent": {{percent}}, "updatedAt": "{{DateTime.UtcNow:yyyy-MM-dd}}T00:00:00Z"}{{'\n'}}"""));
    }

    static string PathOf([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../content/progress.json"));
}
