using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Rock-paper-scissors that a card effect has the players play.</summary>
public static class EffectRockPaperScissors
{
    /// <summary>True when the card's owner wins; equal signs play another round.</summary>
    public static bool PlayUntilWinner(GameState state, CardInstance source)
    {
        var left = source.Owner;
        var right = state.Opponent(left);
        for (var round = 1; !state.IsOver; round++)
        {
            var leftSign = PickSign(state, source, left, round);
            var rightSign = PickSign(state, source, right, round);
            ShowResult(source, left, new()
            {
                Round = round,
                Result = true,
                LeftSign = leftSign,
                RightSign = rightSign,
                LeftName = left.Name ?? "",
                RightName = right.Name ?? "",
            });
            if (leftSign != rightSign) return Beats(leftSign, rightSign);
        }
        return false;
    }

    static bool Beats(int sign, int other) => (sign - other + 3) % 3 == 1;

    /// <summary>The sign for a player who does not answer is drawn in any case, so that both devices draw alike.</summary>
    static int PickSign(GameState state, CardInstance source, Player player, int round)
    {
        using var chooser = CardChoice.AskedOf(player);
        var unanswered = state.Rng.Next(3);
        using var scope = ChoiceMetadata.RpsScope(new() { Round = round });
        return CardChoice.PickCount(source, 0, 2, "Piedra, papel o tijeras", unanswered);
    }

    static void ShowResult(CardInstance source, Player left, EffectRpsContext result)
    {
        using var chooser = CardChoice.AskedOf(left);
        using var scope = ChoiceMetadata.RpsScope(result);
        CardChoice.Confirm(source, "Resultado de piedra, papel o tijeras");
    }
}
