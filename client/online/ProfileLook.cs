using System.Globalization;
using System.Text;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>How a player's profile looks, wherever the player is shown.</summary>
public static partial class ProfileLook
{
    /// <summary>Whose fan everybody is who has named nobody else.</summary>
    public const string DefaultOshiName = "Krosivel Tesk'avel";

    /// <summary>Says that a player wants no frame; an empty value means the oshi's own.</summary>
    public const string NoFrame = "none";

    /// <param name="entry">Whom to show; none for a player without an account.</param>
    /// <param name="decks">All saved decks unless given.</param>
    /// <param name="history">All matches of this device unless given.</param>
    /// <param name="useLocalPreferences">This device's settings may fill in what its own player's entry leaves open.</param>
    public static Look For(AccountStore.Entry? entry, IReadOnlyList<SavedDeck>? decks = null, IReadOnlyList<MatchHistory.Entry>? history = null, bool useLocalPreferences = true)
    {
        var deck = DefaultDeck(decks ?? DeckStorage.All, history ?? MatchHistory.All);
        var local = useLocalPreferences && (entry is null || IsOwn(entry));

        var oshi = OshiByName(Chosen(entry?.Oshi, "Oshi", DefaultOshiName)) ?? OshiByName(DefaultOshiName) ?? deck?.Oshi;
        var avatar = AvatarCard(Chosen(entry?.Avatar, "Avatar"));
        if (avatar is null && oshi is not null) avatar = deck?.OshiCardNumber == oshi.CardNumber ? deck?.ArtOf(oshi.CardNumber) : oshi;
        var frame = Chosen(entry?.Frame, "Frame");
        return new()
        {
            Name = entry?.Name,
            Oshi = oshi,
            Avatar = avatar,
            Frame = frame == NoFrame ? null : FrameById(frame) ?? FrameFor(oshi),
            SymbolPath = SymbolPath(CleanName(oshi)),
            Fandom = FandomOf(oshi),
        };

        string? Chosen(string? own, string setting, string otherwise = "") =>
            !string.IsNullOrEmpty(own) ? own : local ? App.Preferences.GetText(PrefsKey(entry) + setting, otherwise) : null;
    }

    public static Frame? FrameById(string? id) => string.IsNullOrEmpty(id) ? null : Frames.FirstOrDefault(frame => frame.Id == id);

    public static Frame? FrameFor(CardDefinition? oshi) => oshi is null ? null
        : Frames.FirstOrDefault(frame => SameName(frame.Oshi, oshi.Name)) ?? Frames.FirstOrDefault(frame => CardNames.Is(oshi, frame.Oshi));

    /// <summary>What the fans of an oshi call themselves.</summary>
    public static string? FandomOf(CardDefinition? oshi) => oshi is null ? null : Fandoms.FirstOrDefault(pair => CardNames.Is(oshi, pair.Talent)).Fans;

    public static string? SymbolPath(string? oshiName) => string.IsNullOrEmpty(oshiName) ? null : $"ui/oshi_symbols/{Slug(oshiName)}.png";

    /// <summary>A name as pictures and playmats are filed under it: "Krosivel Tesk'avel" becomes "krosivel_teskavel".</summary>
    public static string Slug(string? name)
    {
        var slug = new StringBuilder();
        foreach (var c in CardNames.Clean(name).ToLowerInvariant())
        {
            if (char.IsLetterOrDigit(c)) slug.Append(c);
            else if (c is ' ' or '-' or '_' && slug.Length > 0 && slug[^1] != '_') slug.Append('_');
        }
        return slug.ToString().Trim('_');
    }

    /// <summary>The card whose art an avatar shows: a number and the printing's own, "qSD01-001.201001", or just a number.</summary>
    public static CardDefinition? AvatarCard(string? avatar)
    {
        if (string.IsNullOrEmpty(avatar)) return null;
        var dot = avatar.LastIndexOf('.');
        return dot > 0 && int.TryParse(avatar.AsSpan(dot + 1), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var id)
            ? CardCatalog.Variant(avatar[..dot], id)
            : CardCatalog.ByNumber(avatar);
    }

    public static string? AvatarId(CardDefinition? card) => card is null ? null : string.Create(CultureInfo.InvariantCulture, $"{card.CardNumber}.{card.Id}");

    /// <summary>Whether this is the player who is signed in here.</summary>
    public static bool IsOwn(AccountStore.Entry? entry) => entry is { Id: not 0 } && AccountStore.Current?.Id == entry.Id;

    /// <summary>What the settings of a profile begin with.</summary>
    public static string PrefsKey(AccountStore.Entry? entry) => KeyOf(entry, "QRX.Profile.") + ".";

    /// <summary>Every service numbers its accounts from one.</summary>
    public static string KeyOf(AccountStore.Entry? entry, string setting) =>
        entry is { Id: not 0 } ? GateConfig.Own(string.Create(CultureInfo.InvariantCulture, $"{setting}{entry.Id}")) : setting + "0";

    /// <summary>The deck played last, or else the first that has an oshi.</summary>
    public static SavedDeck? DefaultDeck(IReadOnlyList<SavedDeck>? decks, IReadOnlyList<MatchHistory.Entry>? history) =>
        (history ?? []).Select(static match => match?.PlayerDeck).Concat(decks ?? []).FirstOrDefault(static deck => deck?.Oshi is not null);

    public static CardDefinition? OshiByName(string? name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        var oshis = CardCatalog.OfType(CardType.OshiVeskamem);
        return oshis.Find(card => SameName(card.Name, name)) ?? oshis.Find(card => CardNames.Is(card, name));
    }

    static bool SameName(string? one, string? other) => string.Equals(CardNames.Clean(one), CardNames.Clean(other), StringComparison.OrdinalIgnoreCase);

    static string? CleanName(CardDefinition? oshi) => oshi is null ? null : CardNames.Clean(oshi.Name);

    /// <summary>What is shown of a player.</summary>
    public sealed record Look
    {
        public string? Name { get; init; }
        public CardDefinition? Oshi { get; init; }

        /// <summary>The card whose art is the player's picture.</summary>
        public CardDefinition? Avatar { get; init; }
        public Frame? Frame { get; init; }
        public string? SymbolPath { get; init; }

        /// <summary>What the oshi's fans call themselves.</summary>
        public string? Fandom { get; init; }

        public string? OshiName => CleanName(Oshi);
    }

    /// <summary>A frame for a profile, in a talent's colours.</summary>
    public sealed record Frame(string Id, string Oshi)
    {
        public string Path => $"ui/frames/{Id}.png";
    }
}
