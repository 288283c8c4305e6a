using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace VeskaTcg.Platform;

/// <summary>
/// Secrets in an encrypted file. The key is random, readable by this user alone (Windows seals it for the user's
/// account), and works only on this device, so that a copied folder of settings gives nothing away.
/// </summary>
public sealed class ProtectedSecrets : ISecrets
{
    const int NonceSize = 12;
    const int TagSize = 16;
    const int KeySize = 32;

    /// <summary>None when what is on the disk can't be read: it stays as it is, and new secrets end with the program.</summary>
    string? path;
    readonly Lazy<byte[]> key;
    readonly Dictionary<string, byte[]> sealedSecrets = [];

    /// <summary>A new key, until the disk has it.</summary>
    Action? writeKey;

    public ProtectedSecrets(string folder, string deviceId)
    {
        path = Path.Combine(folder, "secrets.json");
        key = new(() => HKDF.DeriveKey(HashAlgorithmName.SHA256, MasterKey(Path.Combine(folder, "secrets.key")), KeySize, info: Encoding.UTF8.GetBytes(deviceId)));
        if (!File.Exists(path))
            return;
        try
        {
            sealedSecrets = JsonSerializer.Deserialize<Dictionary<string, byte[]>>(SafeFile.ReadText(path)) ?? [];
        }
        catch (JsonException failure)
        {
            SafeFile.SetAside(path, failure);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            KeepInMemory(path, failure);
        }
    }

    public string? Get(string name)
    {
        if (!sealedSecrets.TryGetValue(name, out var box) || box.Length < NonceSize + TagSize)
            return null;
        var text = new byte[box.Length - NonceSize - TagSize];
        try
        {
            using var cipher = new AesGcm(key.Value, TagSize);
            cipher.Decrypt(box.AsSpan(0, NonceSize), box.AsSpan(NonceSize + TagSize), box.AsSpan(NonceSize, TagSize), text, Encoding.UTF8.GetBytes(name));
            return Encoding.UTF8.GetString(text);
        }
        catch (CryptographicException)
        {
            Log.Warning($"The secret \"{name}\" was kept on another device or is damaged");
            return null;
        }
    }

    public void Set(string name, string? secret)
    {
        if (secret is null)
        {
            if (!sealedSecrets.Remove(name))
                return;
        }
        else
        {
            var text = Encoding.UTF8.GetBytes(secret);
            var box = new byte[NonceSize + TagSize + text.Length];
            RandomNumberGenerator.Fill(box.AsSpan(0, NonceSize));
            using var cipher = new AesGcm(key.Value, TagSize);
            cipher.Encrypt(box.AsSpan(0, NonceSize), text, box.AsSpan(NonceSize + TagSize), box.AsSpan(NonceSize, TagSize), Encoding.UTF8.GetBytes(name));
            sealedSecrets[name] = box;
        }
        Save();
    }

    void Save()
    {
        App.Quitting -= Save;
        if (path is null)
            return;
        try
        {
            writeKey?.Invoke();
            writeKey = null;
            SafeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(sealedSecrets), ownerOnly: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The secrets could not be saved in {path}", failure);
            // By then there may be room again.
            App.Quitting += Save;
        }
    }

    void KeepInMemory(string file, Exception reason)
    {
        Log.Error($"{file} can't be read; who signs in now has to do so again next time", reason);
        path = null;
    }

    byte[] MasterKey(string file)
    {
        try
        {
            if (File.Exists(file))
            {
                var kept = File.ReadAllBytes(file);
                return OperatingSystem.IsWindows() ? ProtectedData.Unprotect(kept, null, DataProtectionScope.CurrentUser) : kept;
            }
        }
        catch (CryptographicException failure)
        {
            SafeFile.SetAside(file, failure);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            KeepInMemory(file, failure);
            return RandomNumberGenerator.GetBytes(KeySize);
        }
        var fresh = RandomNumberGenerator.GetBytes(KeySize);
        writeKey = () => SafeFile.Write(file, OperatingSystem.IsWindows() ? ProtectedData.Protect(fresh, null, DataProtectionScope.CurrentUser) : fresh, ownerOnly: true);
        return fresh;
    }
}
