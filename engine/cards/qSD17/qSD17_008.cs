using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD17;

/// <summary>Draws when she is downed, and also hits the back.</summary>
public sealed class qSD17_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ASongForTomorrow(card, host), new YourNumberOneStar(card)];

    sealed class ASongForTomorrow(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }

    sealed class YourNumberOneStar(CardInstance card) : ArtsSpecialDamageToBack(card, "Your Number One Star", 10, 1, lifeSafe: false);
}
