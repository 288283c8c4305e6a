using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Strengthens the center.</summary>
public sealed class qSD07_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ProofOfGreatness(card, host)];

    sealed class ProofOfGreatness(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center) state.AddArtsBonusUntilEndOfTurn(center, 10);
        }
    }
}
