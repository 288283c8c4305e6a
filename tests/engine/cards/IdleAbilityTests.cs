/*
 * Searches for abilities that never make a difference. For each card whose number appears in no
 * test source of this folder, each ability meant to act is tried on up to 300 tables, until one
 * shows an effect. Deal builds the table, Acts varies the position and compares descriptions of
 * the state before and after, and Changes uses the ability in the way its interface calls for. An
 * effect is either a direct answer, such as another damage number, or a difference in the
 * description. The table number seeds the random choices made here, so a result can be repeated.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>No ability is printed for nothing: each changes something on some table, or has a position of its own in the tests of its set.</summary>
public sealed class IdleAbilityTests : EngineTest
{
    const int Tables = 300;

    /// <summary>
    /// Read by Describe to notice changes; those of the players are also written by Deal to invent
    /// a past.
    /// </summary>
    static readonly PropertyInfo[] OfMembers = Facts(typeof(VeskamemStack)), OfPlayers = Facts(typeof(Player));
    static readonly List<CardDefinition> Printed = [.. Catalogue.Cards.Values.Where(card => card.CardType is CardType.Veskamem or CardType.Support)];

    readonly CardEffectRegistry registry = Catalogue.Effects();

    [Fact]
    public void Every_ability_has_its_moment()
    {
        // A card is excused as soon as its number stands anywhere in these sources, even if only
        // as a helper in another card's test.
        var positions = string.Concat(Directory.EnumerateFiles(Folder(), "*Tests.cs").Select(File.ReadAllText));

        // Each table creates its abilities anew, so an ability is known by its position in the
        // card's list and not by the object. Any stops at the first table where it acts.
        Assert.Empty(
            from card in Catalogue.Cards.Values
            where registry.HasCustomEffect(card.CardNumber!) && !positions.Contains(card.CardNumber!, StringComparison.Ordinal)
            from ability in new Plenty(registry, 0, declines: false).Abilities(card).Index()
            where IsMeantToAct(ability.Item) && !Enumerable.Range(0, Tables).Any(number => Acts(card, ability.Index, number))
            select $"{card}: {ability.Item.GetType().Name}");
    }

    /// <summary>Some arts have no effect, and some gifts only lend their name to what an art or the rules do.</summary>
    static bool IsMeantToAct(IAbility ability) => ability is IArtsEffect art
        ? art.Source.Definition.Arts.Any(printed => EffectiveStats.SameArt(printed.Name, art.ArtName) && !string.IsNullOrEmpty(printed.Text))
        : ability is IActivatedAbility or IAutomaticAbility or IContinuousAbility or IReplacementAbility or IArtsRule;

    bool Acts(CardDefinition card, int index, int number)
    {
        var (table, chance) = (Deal(number), new Random(number));
        // A changed table may give the card fewer abilities, and such a table proves nothing for
        // this one.
        if (table.Abilities(card).ElementAtOrDefault(index) is not { } ability) return false;
        var (state, host) = (table.State, table.You.Stage.Center!);
        // Leaves only the last card of the stack, for abilities that care about having nothing
        // underneath.
        if (chance.Next(3) == 0) host.Cards.RemoveRange(0, host.Cards.Count - 1);
        if (chance.Next(3) == 0) host.Cards.InsertRange(0, table.You.Deck.Cards.Where(Effects.IsMember).Take(4));
        // Moves her to the collab place in about a third of the tables that have a partner; host
        // still refers to her afterwards.
        if (chance.Next(3) == 0 && table.You.Stage.Collab is { } partner) (table.You.Stage.Center, table.You.Stage.Collab) = (partner, host);

        // Taken after the position has been varied, so that only what the ability does can make a
        // difference.
        var before = Describe(state);
        var previous = AbilityContext.Enter(ability.Source, state, AbilityNames.Of(ability));
        // Changes has to run first, since it also carries out the ability. The second description
        // is made only when there was no direct answer, and the context is restored even if the
        // ability throws.
        try { return Changes(ability, state, host) || Describe(state) != before; }
        finally { AbilityContext.Exit(previous); }
    }

    /// <summary>True when the ability gives another number or answer; what it does to the table shows there.</summary>
    static bool Changes(IAbility ability, GameState state, VeskamemStack host)
    {
        var target = state.Player2.Stage.Center!;
        // A case whose condition fails passes the ability on to the later ones, so an activated
        // ability that cannot be paid for is still tried as an automatic one if it is both. An art
        // effect has no condition and ends here.
        switch (ability)
        {
            case IArtsEffect art:
                // A known bonus, or a damage of 100 that comes back as another number, settles it
                // without running the side effects.
                if (art.KnownBonus(state, target) != 0 || art.ModifyDamage(state, target, 100) != 100) return true;
                art.ResolveSideEffects(state, host, target, targetDowned: state.TurnNumber == 6);
                return false;
            case IArtsRule rule:
                // Three cheers are the measure: a rule shows itself by returning more or fewer, by
                // forbidding the art, or by any answer other than null about a target.
                CardColor[] cost = [CardColor.Colorless, CardColor.Colorless, CardColor.Red];
                return !rule.CanUse(state, host) || rule.ModifyCost(cost, state, host).Count != cost.Length
                    || state.AllMembers().Any(member => rule.AllowsTarget(state, host, member) is not null);
            case IActivatedAbility used when used.CanPay(state):
                used.PayCost(state);
                used.Resolve(state);
                return false;
            // It is enough that a replacement applies to some event; it is not carried out.
            case IReplacementAbility replacement when Happenings(state, host, ability.Source).Any(evt => replacement.AppliesTo(evt, state)):
                return true;
            // Applied alone to one member after another, so a modifier found can only come from
            // this ability.
            case IContinuousAbility always when always.IsActive(state)
                && state.AllMembers().Any(member => ContinuousEffectPipeline.Apply(member, [always], state).NumericModifiers.Count > 0):
                return true;
            // Any stops at the first event that fits, so this is the last one the ability was
            // asked about when it resolves.
            case IAutomaticAbility answer when Happenings(state, host, ability.Source).Any(evt => answer.IsTriggeredBy(evt, state)):
                answer.Resolve(state);
                return false;
            default:
                return false;
        }
    }

    /// <summary>
    /// Combines each event type with both players, each member on the table, two sources and two
    /// amounts: ten members make 80 events a type. They are made one by one as asked for, so a
    /// caller who finds a match early builds no more.
    /// </summary>
    static IEnumerable<GameEvent> Happenings(GameState state, VeskamemStack host, CardInstance source) =>
        from type in Enum.GetValues<GameEventType>()
        from actor in new[] { state.Player1, state.Player2 }
        from member in state.AllMembers()
        from other in new[] { host, state.Player2.Stage.Center }
        from amount in new[] { 3, 250 }
        select new GameEvent
        {
            // The amount also selects the rest of the setting: 3 comes with the end phase and
            // special damage, 250 with the performance phase and ordinary damage.
            Type = type,
            ActingPlayer = actor,
            Veskamem = member,
            Source = other,
            Phase = amount == 3 ? Phase.End : Phase.Performance,
            Amount = amount,
            WasCenter = true,
            IsSpecialDamage = amount == 3,
            FromStage = true,
            Card = other == host ? source : member.TopCard,
            MovedCards = [member.TopCard],
            ArchivedCheers = [.. member.Attached.Where(Effects.IsCheer)],
        };

    /// <summary>Plenty of everything, and later less of some: hurt, resting, bare and lonely members, short hands, and whatever a player can have done before.</summary>
    Plenty Deal(int number)
    {
        // The first Plenty.Tables numbers give the plain tables. Higher ones go round again with
        // changes, so the number Plenty.Tables + 1 is a changed version of table 1.
        var table = new Plenty(registry, number % Plenty.Tables, declines: false);
        if (number < Plenty.Tables) return table;
        var chance = new Random(number);
        (table.State.TurnPlayerIndex, table.State.Rng) = (chance.Next(2), new DiceRandom(number));
        // Listed before the loop shortens the hands, since these supports are attached and marked
        // as played further down.
        var supports = table.You.Hand.Cards.Where(Effects.IsSupport).Select(card => card.Definition).ToList();
        foreach (var player in new[] { table.You, table.Rival })
        {
            if (Now(3)) player.Stage.Collab = null;
            if (Now(4)) player.Stage.Back.RemoveAt(0);
            player.Oshi.Definition = Changed(player.Oshi.Definition);
            for (var i = chance.Next(40); i > 0; i--) player.Archive.Put(player.Owns(Printed[chance.Next(Printed.Count)]));
            // Cards go from the front until one to three are left. A pile of 10 that keeps 2 loses
            // 8, while a pile of 2 that should keep 3 loses none because of the lower limit of
            // zero.
            foreach (var pile in new[] { player.Hand, player.Life, player.Archive, player.VeskaPower })
                if (Now(4)) pile.Cards.RemoveRange(0, Math.Max(0, pile.Count - chance.Next(1, 4)));
            // A flag is set to true and a number becomes 0 to 5, for properties whose names speak
            // of this turn or match, or of the last one.
            foreach (var fact in OfPlayers.Where(fact => fact.Name.Contains("This", StringComparison.Ordinal) || fact.Name.Contains("Last", StringComparison.Ordinal)))
                if (Now(2)) fact.SetValue(player, fact.PropertyType == typeof(bool) ? true : chance.Next(6));
            if (Now(2))
            {
                player.SupportsPlayedThisTurn.AddRange(supports);
                player.SupportNamesUsedThisTurn.AddRange(Printed.Select(card => card.Name!));
            }
            foreach (var member in player.Stage.All())
            {
                (member.Resting, member.BloomedThisTurn, member.PlacedOnStageThisTurn, member.PerformedArtsThisTurn) = (Now(2), Now(2), Now(2), Now(2));
                if (Now(2)) member.DamageTaken = 50 * chance.Next(1, 4);
                // Next stays below the count, so at least one attached card remains; for an empty
                // list it returns 0 and nothing is removed.
                if (Now(3)) member.Attached.RemoveRange(0, chance.Next(member.Attached.Count));
                if (Now(2)) member.Attached.AddRange(supports.Where(card => card.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan).Select(player.Owns));
                if (Now(2)) member.Cards.RemoveRange(1, member.Cards.Count - 1);
                foreach (var card in member.Cards) card.Definition = Changed(card.Definition);
            }
        }
        return table;

        bool Now(int odds) => chance.Next(odds) == 0;

        // Half of the cards stay as they are. The others get a new definition, because the
        // catalogue shares its objects between tests and a change made in place would reach them
        // too.
        CardDefinition Changed(CardDefinition card) => Now(2) ? card : new()
        {
            CardType = card.CardType,
            CardNumber = card.CardNumber,
            Name = card.Name,
            Hp = card.Hp,
            Tags = card.Tags,
            AbilityText = Now(3) ? null : card.AbilityText,
            Color = (CardColor)chance.Next(7),
            BloomLevel = (BloomLevel)chance.Next(4),
            IsBuzz = Now(2),
            BatonPassCost = [.. Enumerable.Repeat(CardColor.Colorless, chance.Next(6))],
        };
    }

    /// <summary>Everything that an ability can leave behind; the hash knows only what two devices compare.</summary>
    internal static string Describe(GameState state) => string.Join('|',
    [
        StateHash.Describe(state), state.ThisTurnTriggers.Count, state.PersistentTriggers.Count, state.QueuedEvents.Count,
        .. state.AllMembers().SelectMany(member => OfMembers.Select(fact => fact.GetValue(member))
            .Append(state.GetArtsBonusUntilEndOfTurn(member)).Append(member.Attached.Count(card => card.CountsAsCheer))),
        .. new[] { state.Player1, state.Player2 }.SelectMany(player => OfPlayers.Select(fact => fact.GetValue(player)).Append(player.NoRestInResetNames.Count)),
    ]);

    /// <summary>
    /// Selected by type and not by a list of names, so a new writable number or flag is covered
    /// without a change here.
    /// </summary>
    static PropertyInfo[] Facts(Type type) =>
        [.. type.GetProperties().Where(fact => fact.CanWrite && (fact.PropertyType == typeof(int) || fact.PropertyType == typeof(bool)))];

    static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;
}
