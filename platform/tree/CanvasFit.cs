namespace VeskaTcg.Platform;

/// <summary>How a canvas meets a screen of another shape than its own.</summary>
public enum CanvasFit
{
    /// <summary>Width and height count half each.</summary>
    Half,

    /// <summary>The design's width is the screen's width.</summary>
    Width,

    /// <summary>The design's height is the screen's height.</summary>
    Height,

    /// <summary>The whole design is visible; the screen may show more.</summary>
    Whole,
}
