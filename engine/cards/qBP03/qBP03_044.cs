using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Looks for another Kormalin Molsmund, and hands her a blue cheer.</summary>
public sealed class qBP03_044 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new PlanetStage(card), new VirtualGhostEffect(card)];

    sealed class PlanetStage(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.LookTopAndTake(Controller, 4, card => CardNames.Is(card, "Kormalin Molsmund"));
    }

    sealed class VirtualGhostEffect(CardInstance card) : ArtsEffect(card, "Virtual Ghost")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var back = Controller.Stage.Back;
            if (!CardNames.Is(Controller.Oshi, "Kormalin Molsmund") || !self.Attached.Exists(Effects.IsBlueCheer) || !back.Exists(IsKormalin)) return;
            if (!May("reattach 1 blue cheer from this veskamem to your back veskamem 〈Kormalin Molsmund〉")) return;
            if (CardChoice.PickOne(self.Attached, Effects.IsBlueCheer, Prompts.CheerOfMember) is { } cheer)
                Quiet.Reattach(cheer, self, VeskamemChoice.PickOne(back, IsKormalin, Prompts.OwnBackMember));
        }

        static bool IsKormalin(VeskamemStack member) => CardNames.Is(member, "Kormalin Molsmund");
    }
}
