using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Brings a Debut or Spot member along in the first turn of who went second.</summary>
public sealed class qBP06_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BestTeam(card)];

    sealed class BestTeam(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            if (Controller.Stage.HasRoomFor(1)) Quiet.CallFromDeck(state, Controller, Fits);
        }

        static bool Fits(CardInstance card) => Effects.IsMember(card) && card.Definition.BloomLevel is BloomLevel.Debut or BloomLevel.Spot;
    }
}
