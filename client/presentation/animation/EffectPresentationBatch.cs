using VeskaTcg.Engine.Core;
using VeskaTCG.Game;

namespace VeskaTCG.View;

/// <summary>Where every card stood before and after one step of an effect, and what ended the step.</summary>
public sealed class EffectPresentationBatch(
    IReadOnlyDictionary<int, EffectPresentationBatch.Entry> before, IReadOnlyDictionary<int, EffectPresentationBatch.Entry> after,
    string source, bool animateDamage, int sourceCardId, string? ability, int skipDamageHost, EffectPresentationBatch.DeckEvent? deckOperation)
{
    /// <summary>Room for all the cards of a match.</summary>
    internal const int UsualCards = 160;

    public IReadOnlyDictionary<int, Entry> Before { get; } = before;
    public IReadOnlyDictionary<int, Entry> After { get; } = after;

    /// <summary>The number of the card whose effect it is, or "rules".</summary>
    public string Source { get; } = source;
    public bool AnimateDamage { get; } = animateDamage;
    public int SourceCardId { get; } = sourceCardId;
    public string Ability { get; } = ability ?? source;

    /// <summary>The member whose damage an attack shows as well.</summary>
    public int SkipDamageHost { get; } = skipDamageHost;
    public DeckEvent? DeckOperation { get; } = deckOperation;

    /// <summary>The card lies under or on a member before and after the step, and that member is the same, wherever she goes or whatever she blooms into.</summary>
    public bool StaysWithItsMember(Entry from, Entry to) =>
        from.Zone == to.Zone && from.Host != 0 && !to.IsMember
        && (After.GetValueOrDefault(from.Host)?.Host == to.Host || Before.GetValueOrDefault(to.Host)?.Host == from.Host);

    /// <summary>Every card's place, in the order in which the board shows what moved.</summary>
    public static Dictionary<int, Entry> Capture(GameState? state)
    {
        if (state is null) return [];
        var places = new Dictionary<int, Entry>(UsualCards);
        foreach (var player in new[] { state.Player1, state.Player2 })
        {
            AddPile("hand", player.Hand);
            AddPile("deck", player.Deck);
            AddPile("archive", player.Archive);
            AddPile("cheer", player.CheerDeck);
            AddPile("life", player.Life);
            AddPile("power", player.VeskaPower);
            AddMember(player.Stage.Center, "center", -1);
            AddMember(player.Stage.Collab, "collab", -1);
            for (var i = 0; i < player.Stage.Back.Count; i++) AddMember(player.Stage.Back[i], "back", i);
        }
        return places;

        void AddPile(string zone, Zone<CardInstance> pile)
        {
            foreach (var card in pile.Cards) places[card.InstanceId] = new(card, zone, 0, 0, "", 0);
        }

        void AddMember(VeskamemStack? stack, string slot, int backIndex)
        {
            if (stack is not { Cards.Count: > 0 }) return;
            var host = stack.TopCard.InstanceId;
            foreach (var card in stack.Cards)
                places[card.InstanceId] = new(card, "field", host, card.InstanceId == host ? stack.DamageTaken : 0, slot, backIndex);
            foreach (var card in stack.Attached)
                places[card.InstanceId] = new(card, "attached", host, 0, slot, backIndex);
        }
    }

    /// <summary>One card's place.</summary>
    /// <param name="Card">The card.</param>
    /// <param name="Zone">"hand", "deck", "archive", "cheer", "life", "power", "field" or "attached".</param>
    /// <param name="Host">On the stage, the id of the member's top card.</param>
    /// <param name="Damage">For a member's top card, her damage.</param>
    /// <param name="Slot">On the stage, "center", "collab" or "back".</param>
    /// <param name="BackIndex">Her place in the back; -1 in front.</param>
    public sealed record Entry(CardInstance Card, string Zone, int Host, int Damage, string Slot, int BackIndex)
    {
        /// <summary>A member's own card, not one below or beside her.</summary>
        public bool IsMember => Zone == "field" && Host == Card.InstanceId;

        /// <summary>She has come to the archive because of her damage.</summary>
        public bool Downed { get; init; }

        /// <summary>An effect has taken the card off this pile, and has not put it anywhere yet.</summary>
        public bool Held { get; init; }

        public bool StandsWhere(Entry other) =>
            (Zone, Host, Slot, BackIndex) == (other.Zone, other.Host, other.Slot, other.BackIndex);
    }

    /// <summary>What happened to a pile, or that an ability or a die came into play.</summary>
    public sealed class DeckEvent
    {
        public Player? Owner { get; set; }
        public CardInstance? Card { get; set; }

        /// <summary>It is the cheer deck.</summary>
        public bool Cheer { get; set; }
        public bool Bottom { get; set; }
        public bool Shuffle { get; set; }

        /// <summary>An ability of the card came into play; no pile is concerned.</summary>
        public bool Activation { get; set; }

        /// <summary>It only ends a step, and is not shown.</summary>
        public bool CheckpointOnly { get; set; }
        public string? Ability { get; set; }

        /// <summary>How many cards the pile has now.</summary>
        public int Count { get; set; }
        public DiceRollSource.Request? Die { get; set; }
    }
}
