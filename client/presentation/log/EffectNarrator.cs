using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;

namespace VeskaTCG.View;

/// <summary>Tells in the game log what card effects do.</summary>
public static partial class EffectNarrator
{
    /// <summary>Begins a line that says more about the play above it.</summary>
    public const string Detail = "· ";

    const string Special = "special";

    static readonly Action<string> ToGameLog = GameLogView.Log;

    [ThreadStatic] static Stack<Frame>? begun;
    [ThreadStatic] static object? begunFor;
    /// <summary>Stands for the match that is told. An effect that an earlier match took with it never says that it has ended.</summary>
    static object match = new();

    static CardEffectRegistry? registry;
    static Player? local;
    static int emitted;

    /// <summary>Lines written so far; an effect that adds none is described by its caller.</summary>
    public static int Emitted => Volatile.Read(ref emitted);

    /// <summary>The abilities of this match that resolve on this thread, the innermost on top.</summary>
    static Stack<Frame>? Frames => begunFor == Volatile.Read(ref match) ? begun : null;

    /// <summary>Where the lines go. Any thread may write one.</summary>
    public static Action<string>? Output { get; set; } = ToGameLog;

    /// <summary>Listens to every ability, and tells it as this player sees it.</summary>
    public static void Install(CardEffectRegistry? effects, Player? localPlayer)
    {
        (registry, local) = (effects, localPlayer);
        Volatile.Write(ref match, new());
        EffectRuntime.RefreshWords();
        AbilityContext.Opened = OnOpened;
        AbilityContext.Closed = OnClosed;
        AbilityContext.Skipped = OnSkipped;
        AbilityContext.DamageObserved = OnDamageObserved;
    }

    public static void Uninstall()
    {
        (AbilityContext.Opened, AbilityContext.Closed, AbilityContext.Skipped, AbilityContext.DamageObserved) = (null, null, null, null);
        (registry, local) = (null, null);
        Volatile.Write(ref match, new());
    }

    /// <summary>A drawn card is no card that an ability has searched for.</summary>
    public static void NoteTopDraw(CardInstance card)
    {
        foreach (var frame in Frames ?? [])
            if (frame.Source?.Owner == card.Owner) frame.Drawn.Add(card);
    }

    /// <summary>Whether the card says that others may see what it finds.</summary>
    public static bool SaysReveal(CardDefinition? card) =>
        card is not null && card.Skills.Select(skill => skill.Text).Concat(card.Arts.Select(art => art.Text)).Append(card.AbilityText)
            .Any(text => text?.Contains("reveal", StringComparison.OrdinalIgnoreCase) == true);

    /// <summary>An ability's name as its card shows it; none for one that has no name of its own, as on every support card.</summary>
    public static string? TitleOf(CardDefinition card, string? ability) =>
        card.CardType == CardType.Support || ability is null or "" or "Effect" ? null : CardText.Title(ability);

    static Stack<Frame> BeginFrames()
    {
        begunFor = Volatile.Read(ref match);
        return begun = new();
    }

    static void OnOpened(CardInstance? source, GameState? state)
    {
        // Without a match nobody will say that it has ended.
        if (state is null) return;
        var frames = Frames ?? BeginFrames();
        Photo? now = null;
        // What the outer ability did so far is told first.
        if (frames.TryPeek(out var outer)) now = outer.Before = Tell(outer, state, quietIfNothing: true) ?? TryTake(outer.Source, state);
        frames.Push(new()
        {
            Source = source,
            Ability = AbilityContext.CurrentAbility ?? "",
            Before = Seen(now, source, state),
            DeckBefore = source?.Owner is { } owner ? [.. owner.Deck.Cards] : null,
        });
    }

    static void OnClosed(CardInstance? source, GameState? state)
    {
        if (state is null || Frames is not { } frames || !frames.TryPop(out var frame)) return;
        // An ability within another changes damage, and that has its own line.
        var now = Tell(frame, state, quietIfNothing: frame.HasSpoken || frames.Count > 0);
        RevealToHand(frame);
        if (frames.TryPeek(out var outer)) outer.Before = Seen(now, outer.Source, state);
        else CardChoice.ForgetAnnounced();
    }

    static void OnSkipped(CardInstance? source, string reason)
    {
        if (!string.IsNullOrEmpty(reason) && Frames is { } frames && frames.TryPeek(out var frame)) frame.Reason = reason;
    }

    static void OnDamageObserved(CardInstance? source, string? ability, VeskamemStack? target, int amount, string kind)
    {
        if (source is null || target is null || AbilityContext.CurrentState is not { } state) return;
        var frame = Frames is { Count: > 0 } frames ? frames.Peek() : null;
        // The attack itself says what its target takes.
        if (kind == "base" && frame is not null) (frame.Struck, frame.HasSpoken) = (target, true);
        var view = ViewOf(state);
        if (amount == 0 && kind != Special || !view.CanSee(source) || !view.CanSee(target.TopCard)) return;
        var share = $"{EffectRuntime.Word("origin_" + kind)} {(kind == Special ? $"{amount}" : Signed(amount))}";
        if (kind is Special or "replacement") Emit($"{Heading(source, ability)}: {share} → {NameFor(source.Owner, target)}");
        else Emit(frame is { Struck: not null } && (frame.Source, frame.Ability) == (source, ability) ? share : $"{Named(source, ability)}: {share}");
        if (kind != Special || frame is null) return;
        frame.HasSpoken = true;
        // Told already: the ability's own line must not tell it again.
        if (frame.Before?.Members.TryGetValue(target, out var stats) == true) frame.Before.Members[target] = stats with { Damage = stats.Damage + amount };
    }

    /// <summary>Writes the ability's line, and returns how the match looks now if that was needed.</summary>
    static Photo? Tell(Frame frame, GameState state, bool quietIfNothing)
    {
        if (frame.Source is not { Definition: not null } source || frame.Before is null || !ViewOf(state).CanSee(source)) return null;
        if (TryTake(source, state) is not { } now) return null;
        string text;
        try
        {
            text = Describe(frame, frame.Before, now);
        }
        catch (Exception failure)
        {
            Log.Warning($"What {source.Definition.Name} did can't be told", failure);
            return now;
        }
        if (text == "" && frame.Reason is not null) text = $"{EffectRuntime.Word("not_used")}: {EffectRuntime.Reason(frame.Reason)}";
        else if (text == "" && quietIfNothing) return now;
        else if (text == "" && frame.Before.Memory == now.Memory) text = EffectRuntime.Word("nothing");

        frame.HasSpoken = true;
        if (text != "") Emit($"{Heading(source, frame.Ability)}: {text}");
        // What a card remembers can't be seen on the table. It has done something all the same.
        else if (TitleOf(source.Definition, frame.Ability) is not null) Emit(Heading(source, frame.Ability));
        else Interlocked.Increment(ref emitted);
        return now;
    }

    static string Named(CardInstance source, string? ability) =>
        GameLogView.CardName(source.Definition) + (TitleOf(source.Definition, ability) is { } title ? " — " + title : "");

    static string Heading(CardInstance source, string? ability) =>
        Named(source, ability) + (IsLocal(source.Owner) ? "" : $" ({EffectRuntime.Word("their")})");

    /// <summary>A member in a line about one player's ability. If she is on the other side, the reader is told whose she is to him.</summary>
    static string NameFor(Player speaker, VeskamemStack member)
    {
        var (name, owner) = (GameLogView.CardName(member.TopDefinition), member.TopCard.Owner);
        return owner == speaker ? name : string.Format(null, EffectRuntime.Word(owner == local ? "your_card" : "their_card"), name);
    }

    static bool IsLocal(Player player) => local is null || player == local;

    static void Emit(string text)
    {
        var line = Detail + text;
        Interlocked.Increment(ref emitted);
        Output?.Invoke(Output == ToGameLog ? line : GameLogCardMarkup.Plain(line));
    }

    /// <summary>Cards that the ability has found in the deck, rather than drawn, are shown to both players.</summary>
    static void RevealToHand(Frame frame)
    {
        if (frame.DeckBefore is null || frame.Source is not { Owner: { } owner } source || !SaysReveal(source.Definition)) return;
        CardChoice.Reveal([.. owner.Hand.Cards.Where(card => frame.DeckBefore.Contains(card) && !frame.Drawn.Contains(card))]);
    }

    static string Signed(int amount) => amount.ToString("+0;-0;0", CultureInfo.InvariantCulture);

    /// <summary>One ability that resolves.</summary>
    sealed class Frame
    {
        public CardInstance? Source { get; init; }
        public string Ability { get; init; } = "";

        /// <summary>The match when its next line begins; none when it could not be looked at.</summary>
        public Photo? Before { get; set; }
        public HashSet<CardInstance>? DeckBefore { get; init; }
        public HashSet<CardInstance> Drawn { get; } = [];

        /// <summary>The member whom this art attacks.</summary>
        public VeskamemStack? Struck { get; set; }

        /// <summary>Something of it has been told, so it has not done nothing.</summary>
        public bool HasSpoken { get; set; }

        /// <summary>Why the ability was not used.</summary>
        public string? Reason { get; set; }
    }
}
