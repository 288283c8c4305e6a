using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>Strengthens the center when she blooms.</summary>
public sealed class qSD14_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MessageForYouYolsmund(card)];

    sealed class MessageForYouYolsmund(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center) state.AddArtsBonusUntilEndOfTurn(center, 10);
        }
    }
}
