using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>The accounts that the player has signed in with here.</summary>
public static class AccountStore
{
    const string Key = "QRX.Accounts";
    const string LastTagKey = "QRX.LastAccount";

    static Saved? saved;

    /// <summary>Raised whenever an account, or how it looks, has changed.</summary>
    public static event Action? Changed;

    public static Saved Data => saved ??= Load();

    public static IReadOnlyList<Entry> All => Data.Accounts;

    /// <summary>Who is signed in.</summary>
    public static Entry? Current => Data.Accounts.ElementAtOrDefault(Data.Current);

    /// <summary>The sign-in token of whoever is signed in; empty for nobody.</summary>
    public static string Token => Current?.Token ?? "";

    /// <summary>The full name of the account that was signed out last. Nobody signs in again without its number.</summary>
    public static string LastTag => App.Preferences.GetText(GateConfig.Own(LastTagKey));

    /// <summary>Adds an account, or puts it in the place of its older self, and signs in with it.</summary>
    public static void Remember(Entry? entry)
    {
        if (entry is null) return;
        var accounts = Data.Accounts;
        var place = accounts.FindIndex(other => other.Id == entry.Id);
        if (place >= 0) accounts[place] = entry;
        else accounts.Add(entry);
        Data.Current = place >= 0 ? place : accounts.Count - 1;
        MirrorToPrefs(entry, entry.Oshi, entry.Avatar, entry.Frame);
        Save();
    }

    public static void Forget(Entry? entry)
    {
        var place = PlaceOf(entry);
        if (place < 0) return;
        Data.Accounts.RemoveAt(place);
        if (place == Data.Current) Data.Current = -1;
        else if (place < Data.Current) Data.Current--;
        App.Secrets.Set(SecretOf(entry!), null);
        App.Preferences.Set(GateConfig.Own(LastTagKey), entry!.Tag);
        Save();
    }

    /// <summary>Signs in with another of the saved accounts.</summary>
    public static void Use(Entry? entry)
    {
        var place = PlaceOf(entry);
        if (place < 0) return;
        Data.Current = place;
        Save();
    }

    public static void SetProfile(Entry? entry, string? oshi, string? avatar, string? frame)
    {
        if (PlaceOf(entry) < 0) return;
        var mirrorChanged = MirrorToPrefs(entry!, oshi, avatar, frame);
        if ((entry!.Oshi, entry.Avatar, entry.Frame) != (oshi, avatar, frame))
        {
            (entry.Oshi, entry.Avatar, entry.Frame) = (oshi, avatar, frame);
            Save();
        }
        else if (mirrorChanged) Changed?.Invoke();
    }

    /// <summary>Keeps how a profile looks where menus and themes read it. True when that is news to them.</summary>
    public static bool MirrorToPrefs(Entry entry, string? oshi, string? avatar, string? frame)
    {
        if (entry.Id == 0) return false;
        var changed = false;
        foreach (var (name, value) in new[] { ("Oshi", oshi), ("Avatar", avatar), ("Frame", frame) })
        {
            var key = ProfileLook.PrefsKey(entry) + name;
            changed |= App.Preferences.GetText(key) != (value ?? "");
            if (string.IsNullOrEmpty(value)) App.Preferences.Remove(key);
            else App.Preferences.Set(key, value);
        }
        App.Preferences.Save();
        return changed;
    }

    public static void Save()
    {
        foreach (var entry in Data.Accounts)
            if (entry.Token != App.Secrets.Get(SecretOf(entry)))
                App.Secrets.Set(SecretOf(entry), string.IsNullOrEmpty(entry.Token) ? null : entry.Token);
        App.Preferences.Set(GateConfig.Own(Key), JsonSerializer.Serialize(new Saved { Current = Data.Current, Accounts = Data.Accounts.ConvertAll(static entry => entry.WithoutToken()) }));
        App.Preferences.Save();
        Changed?.Invoke();
    }

    /// <summary>Takes an answer only while the one who asked is still signed in.</summary>
    public static Action<AccountClient.Reply> ForCurrent(Action<AccountClient.Reply> take)
    {
        var asker = Token;
        return reply =>
        {
            if (Token == asker) take(reply);
        };
    }

    /// <summary>Reads the accounts anew.</summary>
    public static void Reload() => saved = null;

    static int PlaceOf(Entry? entry) => Data.Accounts.FindIndex(other => ReferenceEquals(other, entry));

    static string SecretOf(Entry entry) => string.Create(CultureInfo.InvariantCulture, $"{GateConfig.Own("account")}.{entry.Id}");

    static Saved Load()
    {
        Saved? read = null;
        try
        {
            if (App.Preferences.GetText(GateConfig.Own(Key)) is { Length: > 0 } text) read = JsonSerializer.Deserialize<Saved>(text);
        }
        catch (JsonException damage)
        {
            Log.Warning("[Account] The saved accounts can't be read; the player has to sign in again", damage);
        }
        read ??= new();
        var current = read.Accounts?.ElementAtOrDefault(read.Current);
        read.Accounts = read.Accounts?.FindAll(static entry => entry is not null) ?? [];
        read.Current = current is null ? -1 : read.Accounts.IndexOf(current);
        // An older file may still hold the token itself; the next save moves it to safety.
        foreach (var entry in read.Accounts)
            if (string.IsNullOrEmpty(entry.Token)) entry.Token = App.Secrets.Get(SecretOf(entry)) ?? "";
        return read;
    }

    /// <summary>What is kept between two runs.</summary>
    public sealed class Saved
    {
        /// <summary>Which account is signed in; -1 for none.</summary>
        public int Current { get; set; } = -1;
        public List<Entry> Accounts { get; set; } = [];
    }

    /// <summary>An account, or just how a player looks to others.</summary>
    public sealed class Entry
    {
        /// <summary>0 for a profile that is no account of this device.</summary>
        public int Id { get; set; }
        public string? Name { get; set; }
        public string? Serial { get; set; }
        public string? Token { get; set; }
        public string? Oshi { get; set; }
        public string? Avatar { get; set; }
        public string? Frame { get; set; }

        /// <summary>How players find each other.</summary>
        [JsonIgnore]
        public string Tag => $"{Name}#{Serial}";

        internal Entry WithoutToken() => new()
        {
            Id = Id,
            Name = Name ?? "",
            Serial = Serial ?? "",
            Token = "",
            Oshi = Oshi ?? "",
            Avatar = Avatar ?? "",
            Frame = Frame ?? "",
        };
    }
}
