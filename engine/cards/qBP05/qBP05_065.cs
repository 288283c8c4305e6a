using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>As the collab she rolls damage to her friends away once a turn.</summary>
public sealed class qBP05_065 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Collab == host) yield return new LuckyStone(card, host);
    }

    sealed class LuckyStone(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility
    {
        const string Used = "gift:Lucky Stone";

        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, Veskamem: { } hit } && hit != Host && Controller.Stage.All().Contains(hit)
            && evt.ActingPlayer == state.Opponent(Controller) && !UsedThisTurn(state, Used);

        public bool HasPrice(GameState state) => true;

        public GameEvent Replace(GameEvent evt, GameState state)
        {
            if (!CardChoice.Confirm(Source, Prompts.RollDie)) return evt;
            UseThisTurn(state, Used);
            var reduction = Quiet.Die(state) % 2 == 1 ? 40 : 20;
            return evt.WithAmount(Math.Max(0, (evt.Amount ?? 0) - reduction));
        }
    }
}
