namespace VeskaTcg.Platform;

public sealed partial class Node
{
    /// <summary>Says that something this node wishes for has changed; the layout around it is done again before the next drawing.</summary>
    public void MarkLayout()
    {
    }
}
