using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Throws a hand card at the opposing center or collab.</summary>
public sealed class qSD02_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BirthdayParty(card, host)];

    sealed class BirthdayParty(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (PaysHandCard()) Effects.HitCenterOrCollab(state, Source, 20);
        }
    }
}
