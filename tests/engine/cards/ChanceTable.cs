/*
 * Deals a random but repeatable table around one member. RelatedTo first collects the cards that
 * her texts speak of, and the constructor then fills both sides and sets her in the center or
 * collab place. Any favors the related cards over the whole catalogue whenever a card is drawn.
 * The deal draws from one seeded generator, so the order of the draws is part of the result:
 * adding or moving one changes the tables that later draws build.
 */
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>The middle of a match, dealt at random from cards that one member's texts speak of. She stands in your front row.</summary>
sealed partial class ChanceTable
{
    static readonly Dictionary<CardType, List<CardDefinition>> ByType =
        Catalogue.Cards.Values.GroupBy(card => card.CardType).ToDictionary(type => type.Key, type => type.ToList());

    readonly IReadOnlyList<CardDefinition> related;
    readonly Random chance;

    /// <param name="star">The member whom it is about.</param>
    /// <param name="related">What <see cref="RelatedTo"/> found for her.</param>
    /// <param name="seed">One table for each number.</param>
    /// <param name="archives">Whether anything lies in the archives.</param>
    public ChanceTable(CardDefinition star, IReadOnlyList<CardDefinition> related, int seed, bool archives = true)
    {
        (this.related, chance) = (related, new(seed));
        // The match gets dice of its own, seeded by one draw, so rolls during play take nothing
        // from the generator that deals.
        State = new() { Player1 = new(), Player2 = new(), TurnNumber = 5, CurrentPhase = Phase.Performance, Rng = new DiceRandom(chance.Next()) };
        Fill(State.Player1, archives);
        Fill(State.Player2, archives);
        // She comes after Fill because Fill sets a center and perhaps a collab, and she replaces
        // one of them.
        Star = Equipped(State.Player1.Owns(star));
        if (chance.Next(2) == 0) State.Player1.Stage.Center = Star;
        else State.Player1.Stage.Collab = Star;
    }

    public GameState State { get; }
    public VeskamemStack Star { get; }

    /// <summary>Her own talent, and whatever her texts speak of by a name, a tag or a part of a name.</summary>
    public static IReadOnlyList<CardDefinition> RelatedTo(CardDefinition card)
    {
        var texts = string.Join('\n', Catalogue.Texts(card));
        var names = Name().Matches(texts).Select(match => match.Groups["name"].Value).Append(card.Name!).ToList();
        // A quoted part of a name and a full name are treated alike, so 〈Ida〉 also brings in cards
        // whose longer names contain "Ida". Tags are simply searched for in the joined texts.
        return [.. Catalogue.Cards.Values.Where(other =>
            names.Exists(name => CardNames.Is(other, name) || other.Name!.Contains(name, StringComparison.Ordinal))
            || other.Tags.Any(tag => texts.Contains(tag, StringComparison.Ordinal)))];
    }

    void Fill(Player player, bool archive)
    {
        player.Oshi = player.Owns(Any(CardType.OshiVeskamem));
        player.Stage.Center = Equipped(player.Owns(Any(CardType.Veskamem)));
        if (chance.Next(3) > 0) player.Stage.Collab = Equipped(player.Owns(Any(CardType.Veskamem)));
        for (var i = chance.Next(5); i > 0; i--) player.Stage.Back.Add(Equipped(player.Owns(Any(CardType.Veskamem))));
        // The upper bound is exclusive: the deck gets 6 to 19 cards and the hand 1 to 10. About
        // two in three are members and the rest supports.
        foreach (var (pile, least, most) in new[] { (player.Deck, 6, 20), (player.Hand, 1, 11), (player.Archive, 1, 20), (player.VeskaPower, 1, 8) })
            for (var i = chance.Next(least, most); i > 0; i--) pile.Put(player.Owns(Any(chance.Next(3) > 0 ? CardType.Veskamem : CardType.Support)));
        // The loop runs down to zero inclusive, so a draw of 0 still puts one cheer on each pile
        // and a draw of 5 puts six.
        foreach (var pile in new[] { player.CheerDeck, player.Life, player.Archive })
            for (var i = chance.Next(6); i >= 0; i--) pile.Put(player.Owns(Duel.Cheer((CardColor)chance.Next(7))));
        // Cleared after dealing instead of skipped, so the same seed makes the same draws with and
        // without archives.
        if (!archive) player.Archive.Cards.Clear();
        // Whatever a player can have done in this turn or match.
        foreach (var memory in typeof(Player).GetProperties().Where(memory => memory.CanWrite && memory.Name.Contains("This", StringComparison.Ordinal)))
            if (memory.PropertyType == typeof(bool)) memory.SetValue(player, chance.Next(2) == 0);
            else if (memory.PropertyType == typeof(int)) memory.SetValue(player, chance.Next(4));
    }

    VeskamemStack Equipped(CardInstance card)
    {
        var (member, favorite) = (new VeskamemStack(card), (CardColor)chance.Next(7));
        // Up to six cheers, three in four of them surely in one color, so that costs asking for
        // several of a color can often be paid.
        member.Cheers([.. Enumerable.Range(0, chance.Next(7)).Select(_ => chance.Next(4) > 0 ? favorite : (CardColor)chance.Next(7))]);
        for (var i = chance.Next(3); i > 0; i--) member.Attach(Any(CardType.Support));
        // Inserted at the front of the list, these up to three cards lie under her and she stays
        // on top.
        for (var i = chance.Next(4); i > 0; i--) member.Cards.Insert(0, card.Owner.Owns(Any(CardType.Veskamem)));
        member.Resting = chance.Next(4) == 0;
        if (chance.Next(3) == 0) member.DamageTaken = 10;
        return member;
    }

    CardDefinition Any(CardType type)
    {
        // Three draws in four look among the related cards. When none has the wanted type, the
        // whole catalogue serves, so a member whose texts name no support still gets some.
        var fitting = chance.Next(4) > 0 ? related.Where(card => card.CardType == type).ToList() : [];
        if (fitting.Count == 0) fitting = ByType[type];
        return fitting[chance.Next(fitting.Count)];
    }

    [GeneratedRegex("""〈(?<name>[^〉]+)〉|"(?<name>[^"]+)" in their name""")]
    private static partial Regex Name();
}
