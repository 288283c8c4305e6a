using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Spends a cheer to hit the opposing center again.</summary>
public sealed class qBP05_028 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OurJourneyStartsHere(card)];

    sealed class OurJourneyStartsHere(CardInstance card) : ArtsEffect(card, "Our Journey Starts Here")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysCheer(self, Effects.IsCheer, "archive 1 cheer from your 〈Nabrunek Yobrevan〉"))
                SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 30, Source);
        }
    }
}
