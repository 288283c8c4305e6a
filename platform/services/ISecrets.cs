namespace VeskaTcg.Platform;

/// <summary>Things that nobody else may read, such as sign-in tokens, protected for this machine and this user.</summary>
public interface ISecrets
{
    string? Get(string name);

    /// <summary>Keeps a secret at once; none forgets it.</summary>
    void Set(string name, string? secret);
}
