using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>After the art, hand cards may be archived, each for special damage to the opposing center.</summary>
public class ArtsHandBarrage(CardInstance source, string artName, int most, int damage) : ArtsEffect(source, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
    {
        var archived = CardChoice.PickMany(Controller.Hand.Cards, 0, most, null, $"Elige de 1 a {most} cartas para archivar")
            .Count(card => Quiet.Move(card, Controller.Hand, Controller.Archive));
        SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, damage * archived, Source);
    }
}
