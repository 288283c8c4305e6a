using System.Globalization;
using System.Security.Cryptography;

namespace VeskaTcg.Backend.Accounts;

/// <summary>Keeps passwords so that nobody can read them, and guessing them takes years.</summary>
static class PasswordHash
{
    const int Bytes = 32;

    /// <summary>"rounds.salt.hash"</summary>
    public static string Of(string password, int rounds)
    {
        var salt = RandomNumberGenerator.GetBytes(Bytes);
        return string.Create(CultureInfo.InvariantCulture, $"{rounds}.{Convert.ToBase64String(salt)}.{Convert.ToBase64String(Hash(password, salt, rounds))}");
    }

    /// <summary>It takes as long for an account that doesn't exist.</summary>
    public static bool Matches(string password, string? kept, int roundsForNobody)
    {
        if (kept?.Split('.') is not [var rounds, var salt, var hash])
        {
            Hash(password, new byte[Bytes], roundsForNobody);
            return false;
        }
        return CryptographicOperations.FixedTimeEquals(
            Hash(password, Convert.FromBase64String(salt), int.Parse(rounds, CultureInfo.InvariantCulture)), Convert.FromBase64String(hash));
    }

    static byte[] Hash(string password, byte[] salt, int rounds) => Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA256, Bytes);
}
