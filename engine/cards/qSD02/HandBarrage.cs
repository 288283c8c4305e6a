using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>An art that archives up to 3 hand cards, each for special damage to the opposing center.</summary>
abstract class HandBarrage(CardInstance card, string artName) : ArtsEffect(card, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
    {
        var archived = CardChoice.PickMany(Controller.Hand.Cards, 0, 3, null, "Elige de 1 a 3 cartas para archivar")
            .Count(card => Quiet.Move(card, Controller.Hand, Controller.Archive));
        if (archived > 0) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 40 * archived, Source);
    }
}
