using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD09;

/// <summary>Strengthens a 2nd center for every name with Gen 3.</summary>
public sealed class qSD09_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Gen3BeachHouse(card, host)];

    sealed class Gen3BeachHouse(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { TopDefinition.BloomLevel: BloomLevel.Second } center)
                state.AddArtsBonusUntilEndOfTurn(center, 10 * Count.Names(Controller, "Gen 3"));
        }
    }
}
