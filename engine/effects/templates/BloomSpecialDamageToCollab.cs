using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On bloom, special damage to the opposing collab.</summary>
public class BloomSpecialDamageToCollab(CardInstance source, int amount) : BloomEffect(source)
{
    public override void Resolve(GameState state) =>
        SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, amount, Source);
}
