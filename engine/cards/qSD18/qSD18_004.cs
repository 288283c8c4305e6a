using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>Archives a card to draw another in the first turn of who went second.</summary>
public sealed class qSD18_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MinnaSan(card)];

    sealed class MinnaSan(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state)
        {
            Quiet.ArchiveTop(Controller);
            Effects.Draw(Controller, 1);
        }
    }
}
