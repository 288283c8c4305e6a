namespace VeskaTcg.Platform;

/// <summary>The text that copy and paste share with other programs.</summary>
public interface IClipboard
{
    string Text { get; set; }
}
