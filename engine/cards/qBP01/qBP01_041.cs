using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Sends a cheer to center or collab.</summary>
public sealed class qBP01_041 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OrosivelEndrivethHasImproved(card)];

    sealed class OrosivelEndrivethHasImproved(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SendTopCheer(Controller, () => Effects.CenterOrCollab(Controller, Controller));
    }
}
