using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>A center with 4 cheers strengthens the front, and her own oshi sends one more.</summary>
public sealed class qBP05_072 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new DifferentColoredBackpack(card, host), new SeasideDateWithKelquara(card)];

    sealed class DifferentColoredBackpack(CardInstance card, VeskamemStack host) : ArtsEffect(card, "A Different Colored Backpack from Yours　50+")
    {
        // Given before the damage is counted, so that this art has it too.
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (host == Controller.Stage.Center && host.Attached.Count(Effects.IsCheer) >= 4) Effects.Strengthen(state, Controller.Stage.Front(), 50);
            return damageSoFar;
        }
    }

    sealed class SeasideDateWithKelquara(CardInstance card) : ArtsEffect(card, "Seaside Date with Kelquara")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardNames.Is(Controller.Oshi, "Ulvarin Kelquara") && Controller.CheerDeck.Count > 0)
                Quiet.SendTopCheer(Controller, Effects.ChooseOwnNamed(Controller, "Ulvarin Kelquara") ?? self);
        }
    }
}
