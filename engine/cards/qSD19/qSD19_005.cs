using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Takes less damage from the opposing center.</summary>
public sealed class qSD19_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ItsADanceLesson(card, host)];

    sealed class ItsADanceLesson(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;

        protected override bool Applies(GameEvent evt, GameState state) =>
            evt.Source is { } attacker && attacker == state.Opponent(Controller).Stage.Center;
    }
}
