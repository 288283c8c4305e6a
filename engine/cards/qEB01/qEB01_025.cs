using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Calls a summery Debut, or finds any summery member with the last life.</summary>
public sealed class qEB01_025 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new SummerPc(card);

    sealed class SummerPc(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Life.Count < 2 || Controller.Stage.HasRoomFor(1);

        public override void Resolve(GameState state)
        {
            if (Controller.Life.Count >= 2)
                Effects.CallFromDeck(
                    state, Controller, card => Effects.IsDebut(card) && Summer.IsMember(card), "Elige un Debut #Summer de tu mazo");
            else if (Controller.Life.Count == 1)
                Effects.SearchDeckToHand(state, Controller, Summer.IsMember);
        }
    }
}
