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
        bool IsCheeredOn => host == Controller.Stage.Center && host.Attached.Count(Effects.IsCheer) >= 4;

        // This art has it too.
        public override int KnownBonus(GameState state, VeskamemStack? target) => IsCheeredOn ? 50 : 0;

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (IsCheeredOn) Effects.Strengthen(state, Controller.Stage.Front(), 50);
        }
    }

    sealed class SeasideDateWithKelquara(CardInstance card) : ArtsEffect(card, "Seaside Date with Kelquara")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardNames.Is(Controller.Oshi, "Ulvarin Kelquara"))
                Quiet.SendTopCheer(Controller, () => Effects.ChooseOwnNamed(Controller, "Ulvarin Kelquara") ?? self);
        }
    }
}
