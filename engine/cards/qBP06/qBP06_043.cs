using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strikes the front for a hand card with Promise.</summary>
public sealed class qBP06_043 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OnceAPeasant(card)];

    sealed class OnceAPeasant(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (PaysHandCard("archive 1 veskamem with #Promise from your hand", card => Effects.IsMember(card) && Quiet.HasTag(card, "Promise")))
                Effects.HitCenterOrCollab(state, Source, 30);
        }
    }
}
