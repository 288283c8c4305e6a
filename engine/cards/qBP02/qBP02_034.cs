using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>With a tool or mascot she also hits the opposing center or collab.</summary>
public sealed class qBP02_034 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OrganicShotEffect(card)];

    sealed class OrganicShotEffect(CardInstance card) : ArtsEffect(card, "Organic Shot")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Equipment.IsWith(self)) Effects.HitCenterOrCollab(state, Source, 30);
        }
    }
}
