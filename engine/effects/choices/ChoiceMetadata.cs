using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>What a question needs beside its cards to be shown well: from where to where, in which order, who decides, for which card.</summary>
public sealed class ChoiceMetadata
{
    [ThreadStatic] static ChoiceMetadata? current;
    [ThreadStatic] static Func<Blow>? blow;

    public string Origin { get; set; } = "";
    public string Destination { get; set; } = "";

    /// <summary>"cheer_donor", "cheer_recipient" or empty.</summary>
    public string SelectionRole { get; set; } = "";

    /// <summary>The answer is an order of all offered cards.</summary>
    public bool Ordered { get; set; }
    public EffectRpsContext? Rps { get; set; }

    /// <summary>The selection can be judged card by card, while it grows.</summary>
    public bool ValidatePartialSelection { get; set; }
    public string SourceName { get; set; } = "";
    public int SourceInstance { get; set; }
    public string Decider { get; set; } = "";

    /// <summary>Set in the middle of an attack, so that whoever decides sees whether it is enough.</summary>
    public Blow? Blow { get; init; }

    /// <summary>By card id, why a shown card cannot be chosen.</summary>
    public IReadOnlyDictionary<int, string> Exclusions { get; set; } = new Dictionary<int, string>();

    /// <summary>By card id, where each shown card sits that is attached to a member.</summary>
    public IReadOnlyDictionary<int, AttachmentChoiceOrigin> AttachmentOrigins { get; set; } = new Dictionary<int, AttachmentChoiceOrigin>();

    /// <summary>Describes the question about to be asked on this thread.</summary>
    public static ChoiceMetadata? Current
    {
        get => current;
        set => current = value;
    }

    /// <summary>Describes the one question asked until the handle is disposed.</summary>
    public static IDisposable Scope(
        string origin, string destination, bool ordered = false, bool validatePartialSelection = false, string selectionRole = "") =>
        new OpenScope(new ChoiceMetadata
        {
            Origin = origin,
            Destination = destination,
            Ordered = ordered,
            ValidatePartialSelection = validatePartialSelection,
            SelectionRole = selectionRole,
        });

    public static IDisposable RpsScope(EffectRpsContext round) => new OpenScope(new ChoiceMetadata { Rps = round });

    /// <summary>Whatever is asked until the handle is disposed is asked about this damage.</summary>
    /// <param name="target">Who suffers it.</param>
    /// <param name="damage">What she would lose if nobody added anything; none when she has lost it.</param>
    public static IDisposable During(VeskamemStack target, Func<int>? damage) => new OpenBlow(() => new(target.TopDefinition, target.ShownHp, damage?.Invoke()));

    /// <summary>The full description of a question that is being asked, for the interface and the replay.</summary>
    public static ChoiceMetadata Capture(IReadOnlyList<CardInstance>? shown = null, string? decider = null)
    {
        var scope = current ?? new ChoiceMetadata();
        var source = AbilityContext.CurrentSource;
        return new ChoiceMetadata
        {
            Origin = current?.Origin ?? ChoiceZones.Common(shown ?? []),
            Destination = scope.Destination,
            Rps = scope.Rps,
            SelectionRole = scope.SelectionRole,
            Ordered = scope.Ordered,
            ValidatePartialSelection = scope.ValidatePartialSelection,
            SourceName = source?.Definition.Name ?? "",
            SourceInstance = source?.InstanceId ?? 0,
            Decider = decider ?? CardChoice.ChooserNow?.Name ?? "",
            Blow = blow?.Invoke(),
            Exclusions = new Dictionary<int, string>(scope.Exclusions),
            AttachmentOrigins = ChoiceZones.Holders(shown ?? []),
        };
    }

    sealed class OpenBlow : IDisposable
    {
        readonly Func<Blow>? previous = blow;

        public OpenBlow(Func<Blow> read) => blow = read;

        public void Dispose() => blow = previous;
    }

    sealed class OpenScope : IDisposable
    {
        readonly ChoiceMetadata? previous = current;
        bool closed;

        public OpenScope(ChoiceMetadata description) => current = description;

        public void Dispose()
        {
            if (closed) return;
            closed = true;
            current = previous;
        }
    }
}
