using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Fires when she blooms, and reloads with her art.</summary>
public sealed class qBP07_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OrvendaBeeeeeam(card), new RechargeTheBeam(card)];

    sealed class OrvendaBeeeeeam(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            if (VeskamemChoice.PickOne(opponent.Stage.Front(), null, "Elige Center o Collab rival") is not { } target) return;
            SpecialDamage.Deal(state, target, 30, Source);
            Effects.Draw(opponent, 1);
        }
    }

    sealed class RechargeTheBeam(CardInstance card) : ArtsEffect(card, "Recharge the Beam")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Effects.Draw(Controller, 1);
    }
}
