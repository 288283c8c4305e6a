using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>After an art of the member to whom the card is attached, special damage to any opposing member.</summary>
public abstract class SpecialDamageAfterArts(CardInstance source, VeskamemStack host, int amount) : HostTrigger(source, host, GameEventType.ArtsPerformed)
{
    public override void Resolve(GameState state) => SpecialDamage.Deal(
        state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.All(), null, Prompts.OpposingMember), amount, Source);
}
