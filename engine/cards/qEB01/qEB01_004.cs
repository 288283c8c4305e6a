using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Draws with her art.</summary>
public sealed class qEB01_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ACozyDistance(card)];

    sealed class ACozyDistance(CardInstance card) : ArtsEffect(card, "A Cozy Distance")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Effects.Draw(Controller, 1);
    }
}
