using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Receives a cheer from the archive when she blooms.</summary>
public sealed class qBP05_021 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HelloBabe(card, host)];

    sealed class HelloBabe(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Quiet.OfferArchivedCheer(Controller, member => member == Host);
    }
}
