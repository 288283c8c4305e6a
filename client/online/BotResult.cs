using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>How the match against the queue's bot has ended, kept until the service has it. From its beginning on it counts as left, so killing the game undoes no defeat.</summary>
public sealed record BotResult(string Ticket, ProfileStats.Record Match)
{
    /// <summary>What the service doesn't know yet of this player.</summary>
    public static BotResult? Of(AccountStore.Entry player)
    {
        try
        {
            return App.Preferences.GetText(Key(player)) is { Length: > 0 } text ? JsonSerializer.Deserialize<BotResult>(text) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static void Keep(AccountStore.Entry player, string ticket, MatchHistory.Entry match)
    {
        var record = ProfileStats.From(match, online: true)!;
        if (MatchHistory.IsPlaying) record.result = MatchHistory.Left;
        App.Preferences.Set(Key(player), JsonSerializer.Serialize(new BotResult(ticket, record)));
        App.Preferences.Save();
    }

    /// <summary>The service has it. Meanwhile the next match may have begun.</summary>
    public static void Forget(BotResult told, AccountStore.Entry player)
    {
        if (Of(player)?.Ticket != told.Ticket) return;
        App.Preferences.Remove(Key(player));
        App.Preferences.Save();
    }

    /// <summary>Each account has its own, so that no match on another one takes its place.</summary>
    static string Key(AccountStore.Entry player) => GateConfig.Own($"QRX.BotResult.{player.Id}");
}
