using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits the opposing center, and spares a life.</summary>
public sealed class qBP01_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AngelsWork(card)];

    sealed class AngelsWork(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.SpecialDamageToChosen(state, Source, [state.Opponent(Controller).Stage.Center], 30, 1, lifeSafe: true);
    }
}
