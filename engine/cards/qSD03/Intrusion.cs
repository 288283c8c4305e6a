using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Deals 10 special damage to the opposing center and to one back member.</summary>
static class Intrusion
{
    public static void Burst(GameState state, CardInstance source)
    {
        var opponent = state.Opponent(source.Owner).Stage;
        var center = opponent.Center;
        var back = VeskamemChoice.PickOne(opponent.Back, null, Prompts.OpposingMember);
        SpecialDamage.Deal(state, center, 10, source);
        SpecialDamage.Deal(state, back, 10, source);
    }
}
