using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Strengthens a white center, and guards white members.</summary>
public sealed class qSD05_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new WhiteMicrophone(card), new QuickGuard(card)];

    sealed class WhiteMicrophone(CardInstance card) : OshiCenterEnhance(card, CardColor.White);

    sealed class QuickGuard(CardInstance card) : ReactiveOshiReplacement(card, "Quick Guard")
    {
        protected override bool Wants(GameEvent evt, GameState state) =>
            FromOpponentOnTheirTurn(evt, state) && evt.Veskamem!.TopDefinition.Color == CardColor.White;

        protected override GameEvent Apply(GameEvent evt, GameState state) => WithAmount(evt, (evt.Amount ?? 0) - 20);
    }
}
