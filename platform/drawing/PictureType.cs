namespace VeskaTcg.Platform;

/// <summary>How a picture fills its rectangle.</summary>
public enum PictureType
{
    /// <summary>Stretched as a whole.</summary>
    Simple,

    /// <summary>Nine parts: the corners keep their size, the edges stretch along, the middle stretches both ways.</summary>
    Sliced,

    /// <summary>Only a share of it is shown, from the left.</summary>
    Filled,
}
