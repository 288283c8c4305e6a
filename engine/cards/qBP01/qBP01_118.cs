using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>HP+10, and a cheer for Celvanti Fastrova.</summary>
public sealed class qBP01_118 : AttachedCard
{
    const string Friend = "Celvanti Fastrova";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new VobrevanBonus(card, host);
        if (CardNames.Is(host, Friend)) yield return new VobrevanCountsAsCheer(card, host);
    }

    sealed class VobrevanBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 10;
    }

    sealed class VobrevanCountsAsCheer(CardInstance card, VeskamemStack host) : CountsAsCheer(card, host, Friend);
}
