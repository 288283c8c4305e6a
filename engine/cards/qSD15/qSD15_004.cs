using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>Sends a cheer to the back in the first turn of who went second.</summary>
public sealed class qSD15_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MorningBreakWithOdvarsa(card)];

    sealed class MorningBreakWithOdvarsa(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state) => Effects.SendTopCheer(state, Controller, Controller.Stage.Back.Contains);
    }
}
