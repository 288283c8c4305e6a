using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>HP+20, and Arts+20 for Brelusa Idravela alone.</summary>
public sealed class qSD13_018 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MascotBonus(card, host)];

    sealed class MascotBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
        protected override int Damage => Host.Cards.Count == 1 && CardNames.Is(Host, "Brelusa Idravela") ? 20 : 0;
    }
}
