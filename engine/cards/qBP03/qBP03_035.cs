using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Trades two cards for three.</summary>
public sealed class qBP03_035 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Challenger(card)];

    sealed class Challenger(CardInstance card) : ArtsEffect(card, "challenger")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!CardNames.Is(Controller.Oshi, "Purdessa Ulgravis")) return;
            var chosen = CardChoice.PickMany(Controller.Hand.Cards, 0, 2, null, "Puedes archivar 2 cartas: robas 3", cards => cards.Count == 2);
            if (chosen.Count < 2) return;
            foreach (var card in chosen) Quiet.Move(card, Controller.Hand, Controller.Archive);
            Effects.Draw(Controller, 3);
        }
    }
}
