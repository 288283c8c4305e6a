using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Passes a cheer on to another member.</summary>
public sealed class qSD05_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CrescendoDays(card, host)];

    sealed class CrescendoDays(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) => Effects.TransferStageCheer(state, Source, member => member != Host);
    }
}
