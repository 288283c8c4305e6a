using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Strengthens a member for up to 3 of her cheers.</summary>
public sealed class qBP04_070 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IllGiveItMyAll(card, host)];

    sealed class IllGiveItMyAll(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var member = Effects.ChooseOwn(Controller, null) ?? Host;
            state.AddArtsBonusUntilEndOfTurn(member, 10 * Math.Min(3, member.Attached.Count(Effects.IsCheer)));
        }
    }
}
