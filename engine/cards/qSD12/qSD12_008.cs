using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Draws for every cheer on both stages in the first turn of who went second.</summary>
public sealed class qSD12_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FlowerGirl(card, host)];

    sealed class FlowerGirl(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state) => Effects.Draw(Controller, Count.Cheers(Controller) + Count.Cheers(state.Opponent(Controller)));
    }
}
