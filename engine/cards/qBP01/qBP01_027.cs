using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls damage away as the collab, and hits harder beside a center with ID.</summary>
public sealed class qBP01_027 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Collab == host) yield return new V7DamagePrevention(card, host);
        yield return new AccessCodeIdBonus(card, host);
    }

    sealed class V7DamagePrevention(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility
    {
        const string Used = "gift:V.7";

        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && evt.ActingPlayer == state.Opponent(Controller) && !UsedThisTurn(state, Used);

        public bool HasPrice(GameState state) => true;

        public GameEvent Replace(GameEvent evt, GameState state)
        {
            if (!CardChoice.Confirm(Source, Prompts.RollDie)) return evt;
            UseThisTurn(state, Used);
            return Quiet.Die(state) % 2 == 1 ? evt.WithAmount(0) : evt;
        }
    }

    sealed class AccessCodeIdBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Access Code: ID")
    {
        protected override int Amount => 50;

        protected override bool Applies(GameState state) => Controller.Stage.Center is { } center && Quiet.HasTag(center, "ID");
    }
}
