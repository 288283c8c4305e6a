using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Looks at 3 cards for a member, and archives the others.</summary>
public sealed class qBP01_065 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsDoThis(card)];

    sealed class LetsDoThis(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 3);
            if (CardChoice.PickLooked(looked, Effects.IsMember) is { } chosen)
            {
                looked.Remove(chosen);
                Controller.Hand.PlaceOnTop(chosen);
            }
            foreach (var card in looked) EffectOperations.Place(card, Controller.Deck, Controller.Archive);
        }
    }
}
