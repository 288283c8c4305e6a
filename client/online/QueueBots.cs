using VeskaTcg.Engine.Cards;
using VeskaTCG.Data;
using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>The computer playing as somebody from the queue.</summary>
public static partial class QueueBots
{
    /// <summary>How many of the most played oshis lend their decks to a bot whose own has none.</summary>
    public const int TopMeta = 8;
    public const float ThinkMin = 1.2f;
    public const float ThinkMax = 3.4f;
    public const float EmoteReplySeconds = 30;

    /// <summary>Whom the player is playing against; none in every other match.</summary>
    public static Bot? Current { get; private set; }
    public static bool Active => Current is not null;

    /// <summary>The name under which others know the bot.</summary>
    public static string? Tag { get; private set; }

    /// <summary>With it the service accepts the result.</summary>
    public static string? Ticket { get; private set; }

    /// <summary>How long it seems to think. Only how the match looks depends on it.</summary>
    public static double ThinkSeconds() => ThinkMin + Random.Shared.NextDouble() * (ThinkMax - ThinkMin);

    public static void Begin(Bot bot, string? tag, string? ticket) =>
        (Current, Tag, Ticket) = (bot, string.IsNullOrEmpty(tag) ? null : tag, string.IsNullOrEmpty(ticket) ? null : ticket);

    public static void End() => (Current, Tag, Ticket) = (null, null, null);

    public static Bot? At(int index) => All.ElementAtOrDefault(index);

    public static AccountStore.Entry? Profile(Bot? bot) => bot is null ? null : new() { Name = bot.Name, Oshi = bot.Oshi };

    /// <summary>A tournament deck of the bot's own oshi, or else one that is played much. None when nothing can be played.</summary>
    public static SavedDeck? DeckFor(Bot? bot, Random rng)
    {
        if (bot is null) return null;
        var groups = MetaDecks.Oshis;
        return Pick(groups.Where(group => CardCatalog.ByNumber(group.oshi) is { } oshi && CardNames.Is(oshi, bot.Oshi)))
            ?? Pick(groups.Take(TopMeta));

        SavedDeck? Pick(IEnumerable<MetaDecks.OshiGroup> from)
        {
            var recipes = from.SelectMany(group => group.recipes?.OfType<MetaDecks.Recipe>() ?? []).ToArray();
            rng.Shuffle(recipes);
            return recipes.Select(recipe => DeckSiteImport.ToSavedDeck(recipe.AsDeckSite(bot.Name), bot.Name, out _))
                .FirstOrDefault(deck => deck is not null && deck.PlayProblem() is null);
        }
    }
}
