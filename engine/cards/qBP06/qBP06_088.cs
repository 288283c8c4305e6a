using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Sends an opposing front member to the back to sleep.</summary>
public sealed class qBP06_088 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new PranksterRabbitEffect(card);

    sealed class PranksterRabbitEffect(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "LIMITED";

        public override bool CanPay(GameState state)
        {
            var opponent = state.Opponent(Controller);
            return Controller.Life.Count < opponent.Life.Count && LostSomebody(state) && opponent.Stage.Front().Any();
        }

        public override void Resolve(GameState state)
        {
            var stage = state.Opponent(Controller).Stage;
            if (VeskamemChoice.PickOne(stage.Front(), null, "Elige Center o Collab rival") is not { } member) return;
            if (stage.Center == member) stage.Center = null;
            else stage.Collab = null;
            stage.Back.Add(member);
            member.Resting = true;
            member.RestingLockedUntilTurn = state.TurnNumber + 1;
        }

        bool LostSomebody(GameState state) =>
            Controller.MembersDownedDuringLastOpponentTurn > 0
            || state.WasDownedLastTurn(Controller);
    }
}
