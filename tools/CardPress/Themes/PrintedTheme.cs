namespace VeskaTcg.Tools.CardPress.Themes;

/// <summary>A talent's pack on the disk: what the game calls her theme, and the file's name, digest and size.</summary>
public sealed record PrintedTheme(string Key, string File, string Sha256, long Bytes);
