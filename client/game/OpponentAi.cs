/*
 * Decides for the computer by taking the first candidate, or null when there is none.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>What the computer would do in a player's place.</summary>
public static class OpponentAi
{
    public static VeskamemStack? ChooseVeskamem(
        Player player, IReadOnlyList<VeskamemStack> candidates, string reason, GameState state, CardEffectRegistry registry) => candidates.FirstOrDefault();

    public static CardInstance? ChooseCard(Player player, PlayerChoiceSource.Request request) => request.Candidates.FirstOrDefault();

    /// <summary>
    /// Null is no list at all, which SubmitExplicit reads as a wish for the default answer, unlike
    /// an empty list.
    /// </summary>
    public static IReadOnlyList<CardInstance>? ChooseCards(Player player, PlayerChoiceSource.Request request) => null;
}
