using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Strengthens a member with ID Gen 1 when 4 cheers are on the stage.</summary>
public sealed class qBP05_022 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BathedInGlow(card)];

    sealed class BathedInGlow(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Count.Cheers(Controller) >= 4) Effects.StrengthenChosen(state, Controller, 20, member => Quiet.HasTag(member, "ID Gen 1"));
        }
    }
}
