using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Rolls for a card.</summary>
public sealed class qBP05_014 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AmICuteLastrimo(card)];

    sealed class AmICuteLastrimo(CardInstance card) : ArtsEffect(card, "Am I Cute, Lastrimo?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Quiet.OfferDie(state, Source) % 2 == 0) Effects.Draw(Controller, 1);
        }
    }
}
