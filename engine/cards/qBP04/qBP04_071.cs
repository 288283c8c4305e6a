using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Earns a cheer.</summary>
public sealed class qBP04_071 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Zendoril(card)];

    sealed class Zendoril(CardInstance card) : ArtsEffect(card, "Zendoril!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.SendTopCheerTo(state, Controller, self);
    }
}
