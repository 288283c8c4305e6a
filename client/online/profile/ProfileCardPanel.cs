using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;

namespace VeskaTCG.Online;

/// <summary>What everybody may know about a player. Before an online match it also shows whom one is about to meet.</summary>
public sealed partial class ProfileCardPanel : Component
{
    const int FeaturedMax = 3;

    static ProfileCardPanel? instance;

    /// <summary>Whether it shows the opponent of a match that is about to start.</summary>
    bool matchPreview;
    double matchEnds;

    /// <summary>The number of the latest question; answers to earlier ones count for nothing.</summary>
    internal int Request { get; private set; }

    /// <param name="tag">The player's name and number.</param>
    /// <param name="known">What there is to show until the service has answered.</param>
    public static void OpenFor(string? tag, AccountStore.Entry? known) => Ensure().Open(tag, known, preview: false, 0);

    /// <param name="seconds">Until the match starts.</param>
    public static void OpenMatchFor(string? tag, AccountStore.Entry? known, float seconds) => Ensure().Open(tag, known, preview: true, seconds);

    public static void Close()
    {
        if (!instance.IsAlive()) return;
        instance.Request++;
        instance.Node.Active = false;
    }

    static ProfileCardPanel Ensure()
    {
        if (!instance.IsAlive())
        {
            instance = new Node(nameof(ProfileCardPanel)).Add<ProfileCardPanel>();
            instance.Build();
        }
        instance.Node.Active = true;
        return instance;
    }

    void Open(string? tag, AccountStore.Entry? known, bool preview, float seconds)
    {
        (matchPreview, matchEnds) = (preview, Clock.UnscaledTime + Math.Max(0, seconds));
        ApplyLayout();
        ShowCountdown();
        var ticket = ++Request;
        var signedIn = AccountStore.Token is { Length: > 0 } && !string.IsNullOrEmpty(tag);
        Fill(known, null, null, loading: signedIn);
        if (signedIn) StartRoutine(AccountClient.Card(AccountStore.Token, tag!, reply => Take(ticket, known, reply)));
    }

    /// <summary>Shows what the service has answered.</summary>
    public void Take(int ticket, AccountStore.Entry? known, AccountClient.Reply? reply)
    {
        if (!this.IsAlive() || !IsActive || ticket != Request) return;
        if (reply is not { ok: true })
        {
            Fill(known, null, null, loading: false);
            return;
        }
        var player = AccountClient.LookOf(reply.account?.name ?? known?.Name, reply.account?.serial ?? known?.Serial, reply.profile);
        Fill(player, reply.featured, reply.matches, loading: false);
    }

    protected override void OnUpdate()
    {
        if (layoutFor != (App.Screen.Size, App.Screen.SafeArea)) ApplyLayout();
        if (matchPreview) ShowCountdown();
    }

    void Fill(AccountStore.Entry? player, IReadOnlyList<string?>? featured, IReadOnlyList<ProfileStats.Record?>? matches, bool loading)
    {
        Write(title, Loc.T(matchPreview ? "pcard.opponent" : "pcard.title", player?.Name ?? "?"));
        Write(tagText, player is null ? "" : string.IsNullOrEmpty(player.Serial) ? player.Name : player.Tag);
        profileBox.Paint(ProfileLook.For(player), noAccount: player is null);
        Write(statsText, loading ? Loc.T("profile.stats_loading") : matches is null ? Loc.T("pcard.no_data") : Tell(matches));
        statsScroll.VerticalPosition = 1;

        featuredRow.DestroyChildren();
        var decks = (featured ?? []).Select(static code => (Code: code, Deck: DeckCode.Decode(code, out _))).Where(static tile => tile.Deck is not null).Take(FeaturedMax).ToList();
        foreach (var (code, deck) in decks) AddDeck(deck!, code!);
        Write(featuredTitle, loading ? "" : Loc.T(decks.Count > 0 ? "pcard.featured" : "pcard.featured_none"));
        Layout.Update();
        featuredScroll.HorizontalPosition = 0;
    }

    void ShowCountdown()
    {
        countdown.Node.Active = matchPreview;
        Write(countdown, Loc.T("pcard.starting_in", (int)Math.Ceiling(Math.Max(0, matchEnds - Clock.UnscaledTime))));
    }

    static string Tell(IReadOnlyList<ProfileStats.Record?> matches)
    {
        var all = ProfileStats.Compute(matches);
        return string.Join('\n',
            ProfileStats.Compute(matches.Where(static match => match is { online: true })).Tell("pcard.online_total"),
            ProfileStats.Compute(matches.Where(static match => match is { online: false })).Tell("pcard.ai_total"),
            Line("profile.stats_favorite", all.Favorite, static deck => Loc.T("profile.stats_games", deck.Played)),
            Line("profile.stats_best", all.Best, static deck => Loc.T("profile.stats_rate", deck.Wins, deck.Played, deck.Percent)),
            Line("profile.stats_last", all.Last, static _ => ""));

        static string Line(string key, ProfileStats.DeckLine? deck, Func<ProfileStats.DeckLine, string> detail)
        {
            if (deck is null) return Loc.T(key) + ":  -";
            var more = detail(deck);
            return $"{Loc.T(key)}:  {(string.IsNullOrEmpty(deck.Deck) ? "?" : deck.Deck)}{(more.Length > 0 ? $"  ({more})" : "")}";
        }
    }

    static void Write(Label label, string? text) => (label.Font, label.Text) = (Loc.CurrentFont(), text ?? "");
}
