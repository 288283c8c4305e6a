using VeskaTCG.Game;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>Where every card stood before and after one step of an effect, and what ended the step.</summary>
public sealed class EffectPresentationBatch(
    IReadOnlyDictionary<int, EffectPresentationBatch.Entry> before, IReadOnlyDictionary<int, EffectPresentationBatch.Entry> after,
    string source, bool animateDamage, int sourceCardId, string? ability, int skipDamageHost, EffectPresentationBatch.DeckEvent? deckOperation)
{
    public IReadOnlyDictionary<int, Entry> Before { get; } = before;
    public IReadOnlyDictionary<int, Entry> After { get; } = after;
    public string Source { get; } = source;
    public bool AnimateDamage { get; } = animateDamage;
    public int SourceCardId { get; } = sourceCardId;
    public string Ability { get; } = ability ?? source;
    public int SkipDamageHost { get; } = skipDamageHost;
    public DeckEvent? DeckOperation { get; } = deckOperation;

    public static Dictionary<int, Entry> Capture(GameState? state) => [];

    /// <summary>One card's place.</summary>
    public sealed record Entry(CardInstance Card, string Zone, int Host, int Damage, string Slot, int BackIndex);

    /// <summary>What happened to a pile, or that an ability or a die came into play.</summary>
    public sealed class DeckEvent
    {
        public Player? Owner { get; set; }
        public CardInstance? Card { get; set; }
        public bool Cheer { get; set; }
        public bool Bottom { get; set; }
        public bool Shuffle { get; set; }
        public bool Activation { get; set; }
        public bool CheckpointOnly { get; set; }
        public string? Ability { get; set; }
        public int Count { get; set; }
        public DiceRollSource.Request? Die { get; set; }
    }
}
