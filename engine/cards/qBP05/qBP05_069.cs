using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Receives a cheer after her art, and is safe in the back.</summary>
public sealed class qBP05_069 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new PerfectScore(card);
        if (card.Owner.Stage.Back.Contains(host)) yield return new BrilliantSmile(card, host);
    }

    sealed class PerfectScore(CardInstance card) : ArtsEffect(card, "Perfect Score!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.CheerDeck.Count > 0 && May("send the top card of your cheer deck to this veskamem")) Quiet.SendTopCheer(Controller, self);
        }
    }

    sealed class BrilliantSmile(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => Everything;
        protected override bool Applies(GameEvent evt, GameState state) => evt.ActingPlayer == state.Opponent(Controller);
    }
}
