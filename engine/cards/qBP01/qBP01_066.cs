using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Burns a card under her to hit the opposing collab.</summary>
public sealed class qBP01_066 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KneelBeforeMe(card)];

    sealed class KneelBeforeMe(CardInstance card) : ArtsEffect(card, "Kneel Before Me.")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var (collab, stacked) = (state.Opponent(Controller).Stage.Collab, self.Cards.SkipLast(1).ToList());
            if (CardChoice.PickOptional(stacked, null, "Puedes archivar un veskamem de la pila") is not { } burnt
                || !CardChoice.PaysAnyway(Source, helps: collab is not null) || !self.Cards.Remove(burnt)) return;
            Controller.Archive.PlaceOnTop(burnt);
            SpecialDamage.Deal(state, collab, 40, Source);
        }
    }
}
