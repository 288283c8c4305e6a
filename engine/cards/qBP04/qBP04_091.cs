using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Feeds Pantrelo Ozmorna, whose arts need a cheer less.</summary>
public sealed class qBP04_091 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new StruggleMealEffect(card);

    sealed class StruggleMealEffect(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "once per turn";

        public override bool CanPay(GameState state) => !NameUsedThisTurn && Controller.Stage.All().Any(IsOzmorna);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), IsOzmorna, "Elige una Pantrelo Ozmorna") is { } ozmorna)
                state.AddColorlessReductionUntilEndOfTurn(ozmorna, 1);
        }

        static bool IsOzmorna(VeskamemStack member) => CardNames.Is(member, "Pantrelo Ozmorna");
    }
}
