using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Takes 20 off the damage that a member of the color suffers in the opponent's turn.</summary>
public class OshiGuard(CardInstance source, string skillName, CardColor color) : ReactiveOshiReplacement(source, skillName)
{
    protected override bool Wants(GameEvent evt, GameState state) => FromOpponentOnTheirTurn(evt, state) && evt.Veskamem!.TopDefinition.Color == color;

    protected override GameEvent Apply(GameEvent evt, GameState state) => WithAmount(evt, (evt.Amount ?? 0) - 20);
}
