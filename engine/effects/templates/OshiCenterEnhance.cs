using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A center of the color hits 20 harder this turn. It keeps no count of its own: a player uses one oshi skill a turn.</summary>
public class OshiCenterEnhance(CardInstance source, CardColor color) : ActivatedAbility(source)
{
    protected override bool CanHelp(GameState state) => Controller.Stage.Center?.TopDefinition.Color == color;

    public override void Resolve(GameState state) => Strengthen(state, Controller.Stage.Center, color);

    internal static void Strengthen(GameState state, VeskamemStack? member, CardColor color)
    {
        if (member?.TopDefinition.Color == color) state.AddArtsBonusUntilEndOfTurn(member, 20);
    }
}
