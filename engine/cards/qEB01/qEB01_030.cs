using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Draws, and takes the better of two cards for three summery members.</summary>
public sealed class qEB01_030 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuSummer(card);

    sealed class MarvuSummer(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 2);
            if (Count.Members(Controller, Summer.Has) < 3) return;
            var looked = EffectOperations.LookTop(Controller.Deck, 2);
            var chosen = CardChoice.PickLooked(looked, null, "Elige una carta para tu mano");
            foreach (var card in looked)
            {
                card.FaceUp = true;
                EffectOperations.Place(card, Controller.Deck, card == chosen ? Controller.Hand : Controller.Archive);
            }
        }
    }
}
