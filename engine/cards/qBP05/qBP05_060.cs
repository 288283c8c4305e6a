using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds her staff or a fan, and trades a hand card for damage.</summary>
public sealed class qBP05_060 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ClairDeLune(card), new FetesGalantes(card)];

    sealed class ClairDeLune(CardInstance card) : BloomSearchDeck(card, ["Borvintel Aldomeer's Staff", "Oskerling"]);

    sealed class FetesGalantes(CardInstance card) : ArtsEffect(card, "Fêtes Galantes")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var paid = CardChoice.PickOptional(Controller.Hand.Cards, null, "Puedes archivar 1 carta de tu mano");
            if (Quiet.Move(paid, Controller.Hand, Controller.Archive)) Effects.HitCenterOrCollab(state, Source, 20);
        }
    }
}
