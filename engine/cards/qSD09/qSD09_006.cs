using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD09;

/// <summary>Sends a cheer in the first turn of who went second.</summary>
public sealed class qSD09_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GetToWorkLastrimo(card, host)];

    sealed class GetToWorkLastrimo(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state) => Effects.SendTopCheerTo(
            state, Controller, () => Effects.ChooseOwn(Controller, member => Effects.HasTag(member, "Gen 3"), "Elige uno de tus veskamem Gen 3"));
    }
}
