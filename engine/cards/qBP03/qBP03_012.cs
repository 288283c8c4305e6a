using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Strengthens a member who has a fan.</summary>
public sealed class qBP03_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BestConcertEver(card)];

    sealed class BestConcertEver(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Effects.ChooseOwn(Controller, member => member.Attached.Exists(Effects.IsFan)) is { } member)
                state.AddArtsBonusUntilEndOfTurn(member, 20);
        }
    }
}
