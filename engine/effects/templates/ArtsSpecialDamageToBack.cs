using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>The art also hits opposing back members.</summary>
public class ArtsSpecialDamageToBack(CardInstance source, string artName, int amount, int count, bool lifeSafe) : ArtsEffect(source, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
        Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.Back, amount, count, lifeSafe);
}
