/*
 * Supplies the coloured pieces from which the card text is put together: type line, cost pips,
 * colours and the line of attached cards. CostPips and AppendAttached both build on Pip, which
 * takes its colour from Hex, so a changed colour or sign shows up in costs and attached cheers
 * alike.
 */
using System.Text;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class CardPreviewView
{
    const string Muted = "#8A8A8A";

    /// <summary>What kind of card it is, in one line.</summary>
    public static string TypeLine(CardDefinition card) => card.CardType switch
    {
        CardType.Support => $"Support {card.SupportSubtype}{(card.IsLimited ? "  LIMITED" : "")}",
        CardType.Veskamem => $"veskamem {card.BloomLevel}{(card.IsBuzz ? " (Buzz)" : "")}  |  {card.Color}",
        CardType.OshiVeskamem => $"Oshi veskamem  |  {card.Color}",
        _ => $"Cheer  |  {card.Color}",
    };

    /// <summary>
    /// Null and empty both give the note; otherwise there is one pip per entry in the given order,
    /// so two red and one colourless read ●●◇.
    /// </summary>
    public static string CostPips(IReadOnlyList<CardColor>? cost) =>
        cost is not { Count: > 0 } ? $"<color={Muted}>(sin coste)</color>" : string.Concat(cost.Select(Pip));

    /// <summary>
    /// Colourless differs in shape too, as its grey alone is easily taken for white.
    /// </summary>
    public static string Pip(CardColor color) => $"<color={Hex(color)}>{(color == CardColor.Colorless ? "◇" : "●")}</color>";

    public static string Hex(CardColor color) => color switch
    {
        CardColor.White => "#EDEDED",
        CardColor.Green => "#5FBF61",
        CardColor.Red => "#E5534B",
        CardColor.Blue => "#4A9BE2",
        CardColor.Purple => "#A86BD1",
        CardColor.Yellow => "#EFC53F",
        _ => "#B9B9B9",
    };

    /// <summary>Adds the line that says what a member carries.</summary>
    public static void AppendAttached(StringBuilder text, VeskamemStack stack)
    {
        if (stack.Attached.Count == 0) return;
        // Sorted by colour, so equal pips stand together whatever order the cheers were attached
        // in. A cheer without a colour counts as colourless.
        var cheers = stack.Attached.Where(card => card.Definition.CardType == CardType.Cheer).Select(card => card.Definition.Color ?? CardColor.Colorless).Order();
        var line = string.Concat(cheers.Select(Pip));
        foreach (var card in stack.Attached.Where(card => card.Definition.CardType != CardType.Cheer))
        {
            var kind = card.Definition.SupportSubtype == SupportSubtype.None ? "Support" : card.Definition.SupportSubtype.ToString();
            // The gap is needed only after something: two cheers and a support card give ●●, three
            // spaces, then the name and its kind.
            line += $"{(line == "" ? "" : "   ")}<color=#EDC96B>{CardText.Name(card.Definition)}</color> <color={Muted}>{kind}</color>";
        }
        text.Append("<b>").Append(Loc.T("card.equipped")).Append("</b>  ").Append(line).Append('\n');
    }
}
