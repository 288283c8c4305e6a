using VeskaTcg.Engine.Core;
using VeskaTCG.Data;

namespace VeskaTCG.View;

public sealed partial class CardPreviewView
{
    /// <summary>Everything printed on the card, with the member's present values.</summary>
    public static string BuildInfo(CardDefinition card, VeskamemStack? stack) => $"<b>{CardText.Name(card)}</b>\n{TypeLine(card)}";
}
