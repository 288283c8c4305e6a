using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Braver in the middle of the stage.</summary>
public sealed class qBP07_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BigBraveBaa(card, host)];

    sealed class BigBraveBaa(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20;

        protected override bool Applies(GameState state) => Controller.Stage.Center == Host;
    }
}
