using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Draws 2 cards, and may strike twice.</summary>
public sealed class qBP01_023 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NotGonnaStop(card), new WeOnlyMoveForward(card)];

    sealed class NotGonnaStop(CardInstance card) : ArtsEffect(card, "Not gonna stop")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!targetDowned && Quiet.OfferDie(state, Source) % 2 == 1) self.RepeatArtsPending = true;
        }
    }

    sealed class WeOnlyMoveForward(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 2);
    }
}
