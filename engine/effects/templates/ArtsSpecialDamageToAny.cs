using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>The art also hits any one opposing member.</summary>
public class ArtsSpecialDamageToAny(CardInstance source, string artName, int amount) : ArtsEffect(source, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
        Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.All(), amount, 1, lifeSafe: false);
}
