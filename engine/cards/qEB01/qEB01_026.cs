using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Draws for Selgravis Nuvarel, and again for one of her cards.</summary>
public sealed class qEB01_026 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Vemtravo(card);

    sealed class Vemtravo(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "your Oshi veskamem is Selgravis Nuvarel";

        public override bool CanPay(GameState state) => IsNuvarel(Controller.Oshi);

        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 2);
            if (Quiet.MayTake(Controller.Hand, IsNuvarel, "Puedes devolver 1 Selgravis Nuvarel al fondo del mazo") is not { } returned) return;
            returned.FaceUp = false;
            Controller.Deck.PlaceOnBottom(returned);
            Effects.Draw(Controller, 2);
        }

        static bool IsNuvarel(CardInstance? card) => CardNames.Is(card, "Selgravis Nuvarel");
    }
}
