/*
 * Maps a card colour to a text key and lets Loc.T find the words; a colour without its own arm
 * reads as colourless.
 */
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Localization;

/// <summary>What the player calls a colour.</summary>
public static class ColorNames
{
    public static string Of(CardColor color) => Loc.T(color switch
    {
        CardColor.White => "color.white",
        CardColor.Green => "color.green",
        CardColor.Red => "color.red",
        CardColor.Blue => "color.blue",
        CardColor.Purple => "color.purple",
        CardColor.Yellow => "color.yellow",
        _ => "color.colorless",
    });
}
