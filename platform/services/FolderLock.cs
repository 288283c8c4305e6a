namespace VeskaTcg.Platform;

/// <summary>Keeps a second program out of a folder while this one works there. The system lets go of it with the program, however that ends.</summary>
public sealed class FolderLock : IDisposable
{
    const string FileName = "in-use.lock";

    /// <summary>What Windows, Linux and macOS say when somebody else holds the file.</summary>
    static readonly int[] Held = [32, 11, 35];

    readonly FileStream? file;

    FolderLock(FileStream? file) => this.file = file;

    /// <summary>None when another program works there.</summary>
    public static FolderLock? Take(string folder)
    {
        try
        {
            return new(new(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException failure) when (Held.Contains(failure.HResult & 0xFFFF))
        {
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, nobody can write over anything.
            Log.Warning($"{folder} can't be locked", failure);
            return new(null);
        }
    }

    public void Dispose() => file?.Dispose();
}
