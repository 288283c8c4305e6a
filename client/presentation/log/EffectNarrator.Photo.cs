/*
 * Takes pictures of the match and turns the difference between two of them into the text of a log
 * line. TryTake guards Take, which fills a Photo with where the cards are, the numbers of the
 * visible members and a hash of what the cards remember. Describe then compares the photo from
 * when a line began with a fresh one. Cards that the local player can see before or after a move
 * are named, and the rest are counted. Telling alters the members of the earlier photo, so a pair
 * of photos can be described just once.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;

namespace VeskaTCG.View;

// What the local player can see at one moment, and the difference between two.
public static partial class EffectNarrator
{
    static InformationView ViewOf(GameState state) => new(state, local == state.Player1 ? ViewPerspective.Seat0 : ViewPerspective.Seat1);

    /// <summary>An effect goes on even if nobody can tell what it does.</summary>
    static Photo? TryTake(CardInstance? source, GameState state)
    {
        // Null makes Tell return without a line. A frame whose Before is null stays untold until a
        // later photo takes its place.
        try
        {
            return Take(source, state);
        }
        catch (Exception failure)
        {
            Log.Warning($"What {source?.Definition.Name} does can't be told", failure);
            return null;
        }
    }

    /// <summary>The photo that was just taken, unless it is from the other player's side.</summary>
    static Photo? Seen(Photo? now, CardInstance? source, GameState state) => now?.Side == SideOf(source, state) ? now : TryTake(source, state);

    /// <summary>
    /// Seen compares this with a photo's Side to decide whether the photo can be used again, so
    /// both must follow the same rule. Without a source the photo is from the local player's side,
    /// or from Player1's if there is no local player either.
    /// </summary>
    static Player SideOf(CardInstance? source, GameState state) => source?.Owner ?? local ?? state.Player1;

    static Photo Take(CardInstance? source, GameState state)
    {
        var owner = SideOf(source, state);
        var other = state.Opponent(owner);
        var photo = new Photo { Side = owner, Owner = EffectRuntime.Snapshot.Of(owner), Other = EffectRuntime.Snapshot.Of(other), Memory = MemoryOf(state) };
        var view = ViewOf(state);
        foreach (var player in (Player[])[owner, other]) photo.AddCards(player, view);
        // Built once as a list, because each member of both players is calculated against the same
        // abilities.
        var abilities = registry is null ? [] : EffectQuery.GetContinuousAbilities(state, registry).ToList();
        // A member whose top card is hidden gets no numbers, so Describe has nothing to compare
        // for her.
        foreach (var player in (Player[])[owner, other])
            foreach (var stack in player.Stage.All())
                if (view.CanSee(stack.TopCard)) photo.AddMember(stack, abilities, state, view);
        return photo;
    }

    /// <summary>Differs when a card has taken note of something: what was used, what will happen, what holds for a turn.</summary>
    static int MemoryOf(GameState state)
    {
        // Only equality matters: Tell says "nothing" if there is no text and both hashes match, so
        // an ability that sets just a field missing here would look idle. HashCode depends on the
        // order of the calls and is seeded per process, so results can be compared only within one
        // run.
        var memory = new HashCode();
        foreach (var (_, count) in state.AbilityUsageCounts) memory.Add(count);
        memory.Add((state.ThisTurnTriggers.Count, state.PersistentTriggers.Count));
        foreach (var player in (Player[])[state.Player1, state.Player2])
        {
            memory.Add((player.LimitedAllowanceThisTurn, player.PositionsLockedNextTurn, player.PositionsLockedThisTurn, player.DieFacesAreFiveOnTurn));
            memory.Add((player.RepeatArtsOnTurn, player.DoubleZelvantoDiceThisTurn, player.VarvonelDamageReductionTurn, player.DowningRemembered));
        }
        foreach (var member in state.AllMembers())
        {
            memory.Add((member.Resting, member.SkipNextReset, member.RestingLockedUntilTurn, member.NoLifeLossOnDown));
            memory.Add((member.ArtsCanTargetBackOnTurn, member.ArtsCanTargetBackThirdArtsOnlyOnTurn, member.ArtsCostFreeOnTurn, member.RepeatArtsPending));
            memory.Add((member.ExtraCriticalOnTurn, member.HasAllColorsUntilTurn, member.TreatedAsSecondBloomUntilTurn, member.DamageReductionTurn));
            memory.Add((member.AllowedExtraArtsDifferentlyNamed, state.GetColorlessReductionUntilEndOfTurn(member)));
        }
        return memory.ToHashCode();
    }

    /// <summary>Such as "Aria, Nube: deck → hand; Aria HP +10".</summary>
    static string Describe(Frame frame, Photo before, Photo after)
    {
        // A card missing from the earlier photo takes its present place as From and so counts as
        // unmoved. Zone and holder decide what is a move: a card passed between two visible
        // members stays "attached" but has moved, while one that merely turns visible has not. The
        // lookup parts moves seen at either end from those hidden at both.
        var moved = after.Cards
            .Select(now => (Card: now.Key, From: before.Cards.GetValueOrDefault(now.Key, now.Value), To: now.Value))
            .Where(move => (move.From.Zone, move.From.Holder) != (move.To.Zone, move.To.Holder)).ToLookup(move => move.From.Visible || move.To.Visible);
        var moves = moved[true];
        var items = new List<string>();
        if (Unnamed(before.Owner, after.Owner, own: true) is { Length: > 0 } own) items.Add(own);
        if (Unnamed(before.Other, after.Other, own: false) is { Length: > 0 } others) items.Add($"{OtherSide()}: {others}");
        // That a support goes from the hand to the archive goes without saying.
        foreach (var alike in moves.Where(move => move.Card != frame.Source || (move.From.Zone, move.To.Zone) != ("hand", "archive"))
            .GroupBy(move => (move.Card.Owner, Way: $"{move.From} → {move.To}")))
        {
            var whose = alike.Key.Owner == after.Side ? "" : $"{OtherSide()}: ";
            items.Add($"{whose}{string.Join(", ", alike.Select(move => GameLogView.CardName(move.Card.Definition)))} ({alike.Key.Way})");
        }
        // The union brings in buffs that have ended, which the later photo lacks. Those of the
        // ability's own card are left out and surface in Compare as the member's change.
        foreach (var key in before.Buffs.Keys.Union(after.Buffs.Keys).Where(key => key.Source != frame.Source))
        {
            // A missing buff counts as 0, so a new one of 20 gives +20 and an ended one -20. If a
            // member goes from 100 to 130 HP and this buff gives 20 of it, her earlier HP is
            // raised to 120 and Compare tells only +10.
            if (after.Buffs.GetValueOrDefault(key) - before.Buffs.GetValueOrDefault(key) is not (var change and not 0)) continue;
            items.Add($"{Named(key.Source, key.Ability)}: {NameFor(after.Side, key.Target)} {EffectRuntime.Word(key.Label)} {Signed(change)}");
            // Told already: the member's own numbers must not tell it again.
            if (before.Members.TryGetValue(key.Target, out var then))
                before.Members[key.Target] = key.Label == "hp" ? then with { Hp = then.Hp + change } : then with { Arts = then.Arts + change };
        }
        // A member found in just one photo is not compared. For the struck member the earlier
        // damage is set to the present one, so Compare is silent about it but still tells her
        // place and other numbers.
        foreach (var (stack, now) in after.Members)
            if (before.Members.TryGetValue(stack, out var then))
                Compare(NameFor(after.Side, stack), stack == frame.Struck ? then with { Damage = now.Damage } : then, now, items);
        return string.Join("; ", items);

        string OtherSide() => EffectRuntime.Word(IsLocal(after.Side) ? "opponent" : "you");

        // Cards that are not named are counted.
        string Unnamed(EffectRuntime.Snapshot then, EffectRuntime.Snapshot now, bool own)
        {
            // Applies the named moves to the earlier piles, so that only hidden ones remain as a
            // difference. Say the hand goes from 5 to 7 and the deck from 30 to 28, with one of
            // the two cards visible: the earlier piles become 6 and 29, leaving one card to be
            // counted.
            foreach (var move in moves.Where(move => move.Card.Owner == after.Side == own))
                then = Counted(Counted(then, move.From.Zone, -1), move.To.Zone, +1);
            // If no hidden card of this side moved, the later fingerprint is copied so that it
            // can't pass for a change.
            if (!moved[false].Any(move => move.Card.Owner == after.Side == own)) then = then with { Fingerprint = now.Fingerprint };
            return EffectRuntime.Describe(then, now);
        }
    }

    /// <summary>
    /// The names must match those that AddCards gives to its zones. "stage" falls to the default,
    /// so a move from deck to stage only takes one from the deck.
    /// </summary>
    static EffectRuntime.Snapshot Counted(EffectRuntime.Snapshot piles, string zone, int more) => zone switch
    {
        "hand" => piles with { Hand = piles.Hand + more },
        "deck" => piles with { Deck = piles.Deck + more },
        "archive" => piles with { Archive = piles.Archive + more },
        "cheer" => piles with { CheerDeck = piles.CheerDeck + more },
        "power" => piles with { VeskaPower = piles.VeskaPower + more },
        "life" => piles with { Life = piles.Life + more },
        "attached" => piles with { Attached = piles.Attached + more },
        _ => piles,
    };

    /// <summary>
    /// Damage is kept apart from HP, so healing shows as less damage and not as more HP: from 50 to
    /// 20 it tells a recovery of 30, from 20 to 50 damage of +30.
    /// </summary>
    static void Compare(string name, MemberStats before, MemberStats after, List<string> items)
    {
        if (after.Place != before.Place) items.Add($"{name} ({EffectRuntime.Word(before.Place)} → {EffectRuntime.Word(after.Place)})");
        Number("hp", after.Hp - before.Hp);
        Number("arts", after.Arts - before.Arts);
        Number("baton", after.BatonCost - before.BatonCost);
        var hurt = after.Damage - before.Damage;
        if (hurt > 0) Number("damage", hurt);
        if (hurt < 0) items.Add($"{name} {string.Format(null, EffectRuntime.Word("recovers"), -hurt)}");

        void Number(string word, int change)
        {
            if (change != 0) items.Add($"{name} {EffectRuntime.Word(word)} {Signed(change)}");
        }
    }

    /// <summary>
    /// The numbers are fixed when the photo is taken, but cards and stacks are references to the
    /// live objects, so names are read when the line is written.
    /// </summary>
    sealed class Photo
    {
        /// <summary>The player whose ability it is about.</summary>
        public required Player Side { get; init; }
        public EffectRuntime.Snapshot Owner { get; init; }
        public EffectRuntime.Snapshot Other { get; init; }
        public int Memory { get; init; }
        public Dictionary<VeskamemStack, MemberStats> Members { get; } = [];
        /// <summary>
        /// Keeps the order of adding, which Describe follows: the ability's side comes first, then
        /// zone by zone.
        /// </summary>
        public OrderedDictionary<CardInstance, Place> Cards { get; } = new(EffectPresentationBatch.UsualCards);

        /// <summary>What each always-on ability gives each member.</summary>
        public Dictionary<(CardInstance Source, string Ability, VeskamemStack Target, string Label), int> Buffs { get; } = [];

        public void AddCards(Player player, InformationView view)
        {
            Add("deck", player.Deck.Cards);
            Add("cheer", player.CheerDeck.Cards);
            Add("hand", player.Hand.Cards);
            Add("archive", player.Archive.Cards);
            Add("life", player.Life.Cards);
            Add("power", player.VeskaPower.Cards);
            foreach (var stack in player.Stage.All())
            {
                Add("stage", stack.Cards);
                // A hidden member is not noted as holder, so a card passed between two such
                // members keeps the same place and counts as unmoved.
                if (stack.Attached.Count > 0) Add("attached", stack.Attached, view.CanSee(stack.TopCard) ? stack : null);
            }

            void Add(string zone, IEnumerable<CardInstance> cards, VeskamemStack? holder = null)
            {
                // Hidden cards are noted too, because Describe must know whether one of them
                // moved.
                foreach (var card in cards) Cards[card] = new(zone, view.CanSee(card), holder);
            }
        }

        public void AddMember(VeskamemStack stack, List<IContinuousAbility> abilities, GameState state, InformationView view)
        {
            // The result is used twice: split by source for Buffs, and as totals for Members.
            var numbers = ContinuousEffectPipeline.Apply(stack, abilities, state, trace: true);
            foreach (var (source, ability, key, amount) in numbers.Contributions)
            {
                var label = key switch { EffectiveStats.HpBonusKey => "hp", EffectiveStats.ArtsBonusKey => "arts", _ => null };
                // What is skipped here still counts in the totals below, so a hidden card's bonus
                // is told as the member's own change, without its source.
                if (label is null || source is null || !view.CanSee(source)) continue;
                var buff = (source, ability, stack, label);
                // Contributions of one ability to one member are added up: 10 and 10 are stored as
                // 20.
                Buffs[buff] = Buffs.GetValueOrDefault(buff) + amount;
            }
            var stage = stack.TopCard.Owner.Stage;
            // Arts holds the bonuses alone, without what an art itself deals. A card without HP
            // starts from 0.
            Members[stack] = new(
                stack == stage.Center ? "zone_center" : stack == stage.Collab ? "zone_collab" : "zone_back",
                stack.DamageTaken,
                (stack.TopDefinition.Hp ?? 0) + numbers[EffectiveStats.HpBonusKey],
                numbers[EffectiveStats.ArtsBonusKey] + state.GetArtsBonusUntilEndOfTurn(stack),
                ArtsCost.Without(BatonPassAction.ExtraCost(stack, state), CardColor.Colorless, numbers[EffectiveStats.CostReductionKey]).Count);
        }
    }

    /// <summary>Where a card is.</summary>
    /// <param name="Zone">"deck", "cheer", "hand", "archive", "life", "power", "stage" or "attached".</param>
    /// <param name="Visible">The local player sees it.</param>
    /// <param name="Holder">The member to whom it is attached, if she can be seen.</param>
    readonly record struct Place(string Zone, bool Visible, VeskamemStack? Holder)
    {
        /// <summary>
        /// The holder may have lost its cards since the photo was taken; then the zone's word
        /// stands in for the name.
        /// </summary>
        public override string ToString() => Holder is { Cards.Count: > 0 } ? GameLogView.CardName(Holder.TopDefinition) : EffectRuntime.Word("zone_" + Zone);
    }

    /// <summary>Where a member stands, and her numbers as they count now.</summary>
    readonly record struct MemberStats(string Place, int Damage, int Hp, int Arts, int BatonCost);
}
