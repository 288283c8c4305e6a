using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Strengthens center and collab with Singing.</summary>
public sealed class qBP02_068 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DemonOfSound(card)];

    sealed class DemonOfSound(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.Strengthen(state, Controller.Stage.Front().Where(member => Quiet.HasTag(member, "Singing")), 30);
    }
}
