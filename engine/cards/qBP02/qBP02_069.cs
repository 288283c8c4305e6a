using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls for a red or blue cheer.</summary>
public sealed class qBP02_069 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PrayerThatBlooms(card)];

    sealed class PrayerThatBlooms(CardInstance card) : OddDieCheer(card, CardColor.Red, CardColor.Blue);
}
