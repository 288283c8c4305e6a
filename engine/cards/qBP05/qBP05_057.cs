using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Strengthens a singer.</summary>
public sealed class qBP05_057 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GoingOut(card)];

    sealed class GoingOut(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Effects.StrengthenChosen(state, Controller, 10, member => Quiet.HasTag(member, "Singing"));
    }
}
