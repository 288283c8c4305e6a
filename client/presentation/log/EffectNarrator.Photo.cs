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

    static Player SideOf(CardInstance? source, GameState state) => source?.Owner ?? local ?? state.Player1;

    static Photo Take(CardInstance? source, GameState state)
    {
        var owner = SideOf(source, state);
        var other = state.Opponent(owner);
        var photo = new Photo { Side = owner, Owner = EffectRuntime.Snapshot.Of(owner), Other = EffectRuntime.Snapshot.Of(other) };
        var view = ViewOf(state);
        foreach (var player in (Player[])[owner, other]) photo.AddCards(player, view);
        var abilities = registry is null ? [] : EffectQuery.GetContinuousAbilities(state, registry).ToList();
        foreach (var player in (Player[])[owner, other])
            foreach (var stack in player.Stage.All())
                if (view.CanSee(stack.TopCard)) photo.AddMember(stack, player == owner, abilities, state, view);
        return photo;
    }

    /// <summary>Such as "hand +1, deck -1, Aria [qSD01-003]: deck → hand".</summary>
    static string Describe(Photo before, Photo after)
    {
        var items = new List<string>();
        if (EffectRuntime.Describe(before.Owner, after.Owner) is { Length: > 0 } own) items.Add(own);
        if (EffectRuntime.Describe(before.Other, after.Other) is { Length: > 0 } others) items.Add($"{EffectRuntime.Word("opponent")}: {others}");
        foreach (var key in before.Buffs.Keys.Union(after.Buffs.Keys))
            if (after.Buffs.GetValueOrDefault(key) - before.Buffs.GetValueOrDefault(key) is var change and not 0)
                items.Add($"{GameLogView.CardName(key.Source.Definition)} — {key.Ability}: {GameLogView.CardName(key.Target.TopDefinition)} {key.Label} {Signed(change)}");
        foreach (var (card, now) in after.Cards)
            if (before.Cards.TryGetValue(card, out var then) && (then.Zone, then.Holder) != (now.Zone, now.Holder) && (then.Visible || now.Visible))
                items.Add($"{GameLogView.CardName(card.Definition)} [{card.Definition.CardNumber}]: {then} → {now}");
        foreach (var (stack, now) in after.Members)
            if (before.Members.TryGetValue(stack, out var then)) Compare(then, now, items);
        return string.Join(", ", items);
    }

    static void Compare(MemberStats before, MemberStats after, List<string> items)
    {
        var name = after.Mine ? after.Name : $"{EffectRuntime.Word("their")} {after.Name}";
        if (after.Hp != before.Hp) items.Add($"{name} HP {Signed(after.Hp - before.Hp)}");
        if (after.Arts != before.Arts) items.Add($"{name} Arts {Signed(after.Arts - before.Arts)}");
        if (after.BatonCost != before.BatonCost) items.Add($"{name} Baton pass {Signed(after.BatonCost - before.BatonCost)}");
        var hurt = after.Damage - before.Damage;
        if (hurt > 0) items.Add($"{name} {EffectRuntime.Word("damage")} +{hurt}");
        if (hurt < 0) items.Add($"{name} {string.Format(null, EffectRuntime.Word("recovers"), -hurt)}");
    }

    sealed class Photo
    {
        /// <summary>The player whose ability it is about.</summary>
        public required Player Side { get; init; }
        public EffectRuntime.Snapshot Owner { get; init; }
        public EffectRuntime.Snapshot Other { get; init; }
        public Dictionary<VeskamemStack, MemberStats> Members { get; } = [];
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
                if (stack.Attached.Count == 0) continue;
                var top = stack.TopCard;
                Add("attached", stack.Attached,
                    view.CanSee(top) ? $"{GameLogView.CardName(top.Definition)} [{top.Definition.CardNumber}] #{top.InstanceId}" : "");
            }

            void Add(string zone, IEnumerable<CardInstance> cards, string holder = "")
            {
                foreach (var card in cards) Cards[card] = new(zone, view.CanSee(card), holder);
            }
        }

        public void AddMember(VeskamemStack stack, bool mine, List<IContinuousAbility> abilities, GameState state, InformationView view)
        {
            var numbers = ContinuousEffectPipeline.Apply(stack, abilities, state, trace: true);
            foreach (var (source, ability, key, amount) in numbers.Contributions)
            {
                var label = key switch { EffectiveStats.HpBonusKey => "HP", EffectiveStats.ArtsBonusKey => "Arts", _ => null };
                if (label is null || source is null || !view.CanSee(source)) continue;
                var buff = (source, ability, stack, label);
                Buffs[buff] = Buffs.GetValueOrDefault(buff) + amount;
            }
            Members[stack] = new(
                GameLogView.CardName(stack.TopDefinition), mine, stack.DamageTaken,
                (stack.TopDefinition.Hp ?? 0) + numbers[EffectiveStats.HpBonusKey],
                numbers[EffectiveStats.ArtsBonusKey] + state.GetArtsBonusUntilEndOfTurn(stack),
                ArtsCost.Without(BatonPassAction.ExtraCost(stack, state), CardColor.Colorless, numbers[EffectiveStats.CostReductionKey]).Count);
        }
    }

    /// <summary>Where a card is.</summary>
    /// <param name="Zone">"deck", "cheer", "hand", "archive", "life", "power", "stage" or "attached".</param>
    /// <param name="Visible">The local player sees it.</param>
    /// <param name="Holder">The member to whom it is attached, if she can be seen.</param>
    readonly record struct Place(string Zone, bool Visible, string Holder)
    {
        public override string ToString() => EffectRuntime.Word("zone_" + Zone) + (Holder == "" ? "" : $" ({Holder})");
    }

    /// <summary>A member's numbers as they count now.</summary>
    readonly record struct MemberStats(string Name, bool Mine, int Damage, int Hp, int Arts, int BatonCost);
}
