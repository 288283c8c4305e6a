using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Cards;

/// <summary>On collab, restore HP of a damaged member.</summary>
public class CollabRestoreHp(CardInstance source, int amount) : CollabEffect(source)
{
    public override void Resolve(GameState state)
    {
        if (Effects.ChooseOwn(Controller, stack => stack.DamageTaken > 0) is not { } member) return;
        var restored = CombatEngine.RestoreHp(member, amount, null);
        restored.ActingPlayer = Controller;
        restored.Card = Source;
        state.QueuedEvents.Add(restored);
    }
}
