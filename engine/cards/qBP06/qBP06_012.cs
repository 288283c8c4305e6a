using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Draws 2 cards after her art.</summary>
public sealed class qBP06_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LaFine(card)];

    sealed class LaFine(CardInstance card) : ArtsEffect(card, "LA FINE")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Effects.Draw(Controller, 2);
    }
}
