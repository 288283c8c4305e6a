using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Adds three dice to her damage, and heals when she blooms.</summary>
public sealed class qBP01_043 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new OperationBunnifyHumanity(card), new PrincessDress(card, host)];

    sealed class OperationBunnifyHumanity(CardInstance card) : ArtsEffect(card, "Operation: Bunnify Humanity　60+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (!CardChoice.Confirm(Source, "¿Tirar el dado 3 veces?")) return damageSoFar;
            for (var i = 0; i < 3; i++) damageSoFar += 10 * Quiet.Die(state, Controller);
            return damageSoFar;
        }
    }

    sealed class PrincessDress(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Effects.Heal(state, Controller, Host, 50);
    }
}
