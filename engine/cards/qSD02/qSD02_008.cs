using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Throws a hand card at the opposing center or collab.</summary>
public sealed class qSD02_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IWonderWhatsInsideThePresent(card)];

    sealed class IWonderWhatsInsideThePresent(CardInstance card) : ArtsEffect(card, "I Wonder what's Inside the Present?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysHandCard()) Effects.HitCenterOrCollab(state, Source, 50);
        }
    }
}
