namespace VeskaTcg.Engine.Cards;

/// <summary>One round of rock-paper-scissors that a card effect plays. Signs: 0 rock, 1 paper, 2 scissors.</summary>
public sealed class EffectRpsContext
{
    /// <summary>How long a player may take to show a sign.</summary>
    public const int ResponseSeconds = 30;

    public int Round { get; set; }

    /// <summary>False while a player picks; true when the round's result is shown.</summary>
    public bool Result { get; set; }
    public int LeftSign { get; set; }
    public int RightSign { get; set; }
    public string LeftName { get; set; } = "";
    public string RightName { get; set; } = "";
}
