using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Smiles through the pain.</summary>
public sealed class qBP08_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SmileForTheCamera(card, host)];

    sealed class SmileForTheCamera(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;

        protected override bool Applies(GameEvent evt, GameState state) =>
            !evt.IsSpecialDamage && evt.Source?.TopCard.Owner == state.Opponent(Controller);
    }
}
