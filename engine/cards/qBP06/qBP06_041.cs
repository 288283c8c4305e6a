using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Renews the hand in the first turn of who went second.</summary>
public sealed class qBP06_041 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Gymrat(card)];

    sealed class Gymrat(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 3);
            Quiet.DiscardTogether(Controller, 2);
        }
    }
}
