using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Draws when she is downed.</summary>
public sealed class qBP04_063 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KiraKiraWurdessa(card, host)];

    sealed class KiraKiraWurdessa(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
