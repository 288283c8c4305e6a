using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD11;

/// <summary>Makes the next baton pass of the opposing center dearer.</summary>
public sealed class qSD11_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Tromelva(card)];

    sealed class Tromelva(CardInstance card) : ArtsEffect(card, "Tromelva")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.HoldCenter(state, state.Opponent(Controller), 1);
    }
}
