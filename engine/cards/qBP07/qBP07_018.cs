using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Follows the horse to the next support, and rides harder after an event.</summary>
public sealed class qBP07_018 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HorseDoko(card), new RockingHorseCharge(card)];

    sealed class HorseDoko(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Deck.TakeFromTop() is not { } top) return;
            CardChoice.Announce([top], [top]);
            top.FaceUp = top.Definition.CardType == CardType.Support;
            (top.FaceUp ? Controller.Hand : Controller.Deck).PlaceOnTop(top);
        }
    }

    sealed class RockingHorseCharge(CardInstance card) : ArtsBonusIf(card, "Rocking Horse Charge", 30)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            Controller.SupportsPlayedThisTurn.Exists(support => support.SupportSubtype == SupportSubtype.Event);
    }
}
