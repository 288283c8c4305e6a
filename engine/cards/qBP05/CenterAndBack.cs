using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>How Elmiren Taldomir strikes: front and back at once.</summary>
static class CenterAndBack
{
    public static void Hit(GameState state, CardInstance source)
    {
        var opposing = state.Opponent(source.Owner).Stage;
        SpecialDamage.Deal(state, opposing.Center, 10, source);
        SpecialDamage.Deal(state, VeskamemChoice.PickOne(opposing.Back, null, Prompts.OpposingMember), 10, source);
    }
}
