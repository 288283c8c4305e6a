using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strengthens Dormatha Labrunek in the center for a hand card.</summary>
public sealed class qBP06_034 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ExcitingDateAtTheSummerBeach(card)];

    sealed class ExcitingDateAtTheSummerBeach(CardInstance card) : ArtsEffect(card, "Exciting Date at the Summer Beach　10+")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.Center is not { } center || !CardNames.Is(center, "Dormatha Labrunek")) return;
            var paid = CardChoice.PickOptional(Controller.Hand.Cards, null, "Puedes archivar una carta de tu mano");
            if (Quiet.Move(paid, Controller.Hand, Controller.Archive)) state.AddArtsBonusUntilEndOfTurn(center, 30);
        }
    }
}
