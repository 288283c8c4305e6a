using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Quiet
{
    /// <summary>A die for the card's ability: 1 to 6, and none when the player would rather not roll.</summary>
    public static int? OfferDie(GameState state, CardInstance source) =>
        CardChoice.Confirm(source, Prompts.RollDie) ? Die(state) : null;

    public static int Die(GameState state) => state.Rng.Next(1, 7);

    /// <summary>The same for the cards that heed Leader's Work: nobody needs to roll when every die of the player shows a 5.</summary>
    public static int Die(GameState state, Player roller) => roller.DieFacesAreFiveOnTurn == state.TurnNumber ? 5 : Die(state);
}
