using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On collab, special damage to the opposing collab.</summary>
public class CollabSpecialDamageToCollab(CardInstance source, int amount) : CollabEffect(source)
{
    public override void Resolve(GameState state) =>
        SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, amount, Source);
}
