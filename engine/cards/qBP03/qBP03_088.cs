using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Behind in life, drags an opposing back member to the collab position.</summary>
public sealed class qBP03_088 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new TotsumachiAbility(card);

    sealed class TotsumachiAbility(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "This card can only be used if your life is less than your opponent's.";

        public override bool CanPay(GameState state) => Controller.Life.Count < state.Opponent(Controller).Life.Count;

        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage is { Collab: null, Back.Count: > 0 };

        public override void Resolve(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (opposing.Collab is not null || VeskamemChoice.PickOne(opposing.Back, null, Prompts.OpposingMember) is not { } member) return;
            opposing.Back.Remove(member);
            opposing.Collab = member;
        }
    }
}
