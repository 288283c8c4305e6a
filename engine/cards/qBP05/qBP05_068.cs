using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>With a mascot she looks at the next card, and keeps it or sends it away.</summary>
public sealed class qBP05_068 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LeisurelyDayOff(card, host)];

    sealed class LeisurelyDayOff(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => Host.Attached.Exists(Effects.IsMascot);

        public override void Resolve(GameState state)
        {
            if (Controller.Deck.TakeFromTop() is not { } top) return;
            var kept = CardChoice.PickManyLooked([top], 0, 1, null, "Marca la carta para dejarla arriba del mazo; sin marcar va al fondo", reveal: false);
            if (kept.Count > 0) Controller.Deck.PlaceOnTop(top);
            else Controller.Deck.PlaceOnBottom(top);
        }
    }
}
