using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits the opposing collab, and trades a hand card for more damage.</summary>
public sealed class qBP05_032 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new APeacefulDayOffWithGolsmund(card), new MorningDoseOfGolsmund(card)];

    sealed class APeacefulDayOffWithGolsmund(CardInstance card) : BloomSpecialDamageToCollab(card, 20);

    sealed class MorningDoseOfGolsmund(CardInstance card) : ArtsEffect(card, "Morning Dose of Golsmund (With a Pinch of Salt)")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysHandCard()) Effects.HitCenterOrCollab(state, Source, 10);
        }
    }
}
