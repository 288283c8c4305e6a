using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Receives a cheer when a fan is around.</summary>
public sealed class qBP06_029 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Celebration(card)];

    sealed class Celebration(CardInstance card) : ArtsEffect(card, "Celebration")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Attached(Controller, Effects.IsFan) > 0 && Controller.CheerDeck.Count > 0 && May("send the top card of your cheer deck to this veskamem"))
                Quiet.SendTopCheer(Controller, self);
        }
    }
}
