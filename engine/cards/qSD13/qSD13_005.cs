using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Receives a cheer when a member with Justice is downed.</summary>
public sealed class qSD13_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ForJusticeGift(card, host)];

    sealed class ForJusticeGift(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "gift:For Justice! -VJD-";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, Veskamem: { } downed } && evt.ActingPlayer == Controller && state.TurnPlayer != Controller
            && Quiet.HasTag(downed, "Justice") && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            // Two members can go down together, and both trigger before the first answer.
            if (!UseOnceThisTurn(state, Used)) return;
            if (HostIsOnStage) Quiet.SendTopCheer(Controller, Host);
        }
    }
}
