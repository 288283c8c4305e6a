using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>Draws when she is downed with a mascot.</summary>
public sealed class qSD14_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IMustnTGoDown(card, host)];

    sealed class IMustnTGoDown(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Host.Attached.Exists(Effects.IsMascot)) Effects.Draw(Controller, 1);
        }
    }
}
