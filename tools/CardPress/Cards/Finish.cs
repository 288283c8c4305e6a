namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>How rich a printing looks.</summary>
enum Finish
{
    Plain,
    Bright,
    Precious,
}
