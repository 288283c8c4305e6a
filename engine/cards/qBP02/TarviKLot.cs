using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>An art that reveals the top 3 cards of the deck and hits harder for every member among them.</summary>
abstract class TarviKLot(CardInstance source, string artName) : ArtsEffect(source, artName)
{
    List<CardInstance> revealed = [];

    public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
    {
        if (Controller.Deck.Count == 0 || !May("reveal the top 3 cards of your deck")) return damageSoFar;
        revealed = EffectOperations.LookTop(Controller.Deck, 3);
        CardChoice.Reveal(revealed);
        return damageSoFar + 20 * revealed.Count(Effects.IsMember);
    }

    public sealed override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
        Settle(state, revealed);

    /// <summary>Puts the revealed cards where they belong after the damage.</summary>
    protected abstract void Settle(GameState state, List<CardInstance> revealed);
}
