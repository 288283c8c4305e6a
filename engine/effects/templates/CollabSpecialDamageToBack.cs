using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On collab, special damage to opposing back members.</summary>
public class CollabSpecialDamageToBack(CardInstance source, int amount, int count) : CollabEffect(source)
{
    public override void Resolve(GameState state) =>
        Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.Back, amount, count, lifeSafe: false);
}
