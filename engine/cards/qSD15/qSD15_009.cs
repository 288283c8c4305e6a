using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>Is stronger this turn when she blooms in the center.</summary>
public sealed class qSD15_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheUnusual(card, host)];

    sealed class TheUnusual(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center == Host) state.AddArtsBonusUntilEndOfTurn(Host, 20);
        }
    }
}
