namespace VeskaTcg.Platform;

/// <summary>Secrets that end with the program.</summary>
public sealed class MemorySecrets : ISecrets
{
    readonly Dictionary<string, string> secrets = [];

    public string? Get(string name) => secrets.GetValueOrDefault(name);

    public void Set(string name, string? secret)
    {
        if (secret is null)
            secrets.Remove(name);
        else
            secrets[name] = secret;
    }
}
