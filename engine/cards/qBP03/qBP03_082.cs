using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Gathers two cheers of the others.</summary>
public sealed class qBP03_082 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BecauseThisIsMyStage(card, host)];

    sealed class BecauseThisIsMyStage(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (HostIsOnStage) Effects.ReattachCheers(Controller, Host, 2);
        }
    }
}
