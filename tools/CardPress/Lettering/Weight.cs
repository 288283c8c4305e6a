namespace VeskaTcg.Tools.CardPress.Lettering;

/// <summary>How heavy letters are.</summary>
enum Weight
{
    Text = 500,
    Strong = 700,
    Heavy = 800,
    Black = 900,
}
