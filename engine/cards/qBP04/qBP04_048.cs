using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends a cheer to an Embrasil Cabrinth with her Gardemir, and spends one on a hit behind the collab.</summary>
public sealed class qBP04_048 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new LadyOfUnylia(card), new MayTodayBeABlessedDay(card)];

    sealed class LadyOfUnylia(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), GardemirPair.Is, Prompts.OwnMember));
    }

    sealed class MayTodayBeABlessedDay(CardInstance card) : ArtsEffect(card, "May Today Be a Blessed Day")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!self.Attached.Exists(Effects.IsCheer) || !May("archive 1 cheer from this veskamem")) return;
            // The cheer is paid only when there is somebody to hit.
            if (CardChoice.PickOne(self.Attached, Effects.IsCheer, Prompts.CheerOfMember) is { } cheer
                && Effects.CenterOrBack(Controller, state.Opponent(Controller)) is { } hit
                && Quiet.Archive(cheer, self))
                SpecialDamage.Deal(state, hit, 30, Source);
        }
    }
}
