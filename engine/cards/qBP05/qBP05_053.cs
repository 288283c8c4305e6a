using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Draws under her own oshi in the first turn of the second player.</summary>
public sealed class qBP05_053 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Zzz(card)];

    sealed class Zzz(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) =>
            state.IsFirstTurnOfSecondPlayer(Controller) && CardNames.Is(Controller.Oshi, "Rurdessa Hulvadra");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 2);
    }
}
