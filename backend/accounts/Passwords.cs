using System.Globalization;
using System.Security.Cryptography;

namespace VeskaTcg.Backend.Accounts;

/// <summary>Keeps passwords so that nobody can read them, and guessing them takes years. That is slow work, and only a few do it at a time.</summary>
sealed class Passwords(Settings settings)
{
    const int Bytes = 32;

    /// <summary>A game waits ten seconds for its answer; a longer queue would be served when nobody listens any more.</summary>
    const int MostWaitingForEach = 32;

    static readonly int Workers = Math.Max(1, Environment.ProcessorCount / 4);

    readonly SemaphoreSlim workers = new(Workers);
    int waiting;

    public bool IsBusy => Volatile.Read(ref waiting) >= Workers * MostWaitingForEach;

    /// <summary>"rounds.salt.hash"</summary>
    public async Task<string> HashOf(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(Bytes);
        var hash = await Hash(password, salt, settings.HashRounds);
        return string.Create(CultureInfo.InvariantCulture, $"{settings.HashRounds}.{Convert.ToBase64String(salt)}.{Convert.ToBase64String(hash)}");
    }

    /// <summary>It takes as long for an account that doesn't exist.</summary>
    public async Task<bool> Matches(string password, string? kept)
    {
        if (kept?.Split('.') is not [var rounds, var salt, var hash])
        {
            await Hash(password, new byte[Bytes], settings.HashRounds);
            return false;
        }
        var given = await Hash(password, Convert.FromBase64String(salt), int.Parse(rounds, CultureInfo.InvariantCulture));
        return CryptographicOperations.FixedTimeEquals(given, Convert.FromBase64String(hash));
    }

    async Task<byte[]> Hash(string password, byte[] salt, int rounds)
    {
        Interlocked.Increment(ref waiting);
        await workers.WaitAsync();
        try
        {
            // On a thread of its own: those of the pool carry the rooms' lines.
            return await Task.Factory.StartNew(() => Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA256, Bytes),
                CancellationToken.None, TaskCreationOptions.LongRunning | TaskCreationOptions.RunContinuationsAsynchronously, TaskScheduler.Default);
        }
        finally
        {
            workers.Release();
            Interlocked.Decrement(ref waiting);
        }
    }
}
