using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits the opposing center or collab.</summary>
public sealed class qBP02_079 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new ExplosionMagic(card);

    sealed class ExplosionMagic(CardInstance card) : SupportAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Oshi is not null && !MagicEvent.WasUsed(Controller, state);

        public override void Resolve(GameState state)
        {
            MagicEvent.Use(Controller, state);
            Effects.HitCenterOrCollab(state, Source, 20);
        }
    }
}
