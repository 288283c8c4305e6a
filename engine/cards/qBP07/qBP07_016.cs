using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Endures more with a mascot in her arms.</summary>
public sealed class qBP07_016 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PatTheOrmavel(card, host)];

    sealed class PatTheOrmavel(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 30;

        protected override bool Applies(GameState state) => Host.Attached.Exists(Effects.IsMascot);
    }
}
