using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Arts+10; a 2nd Ulvarin Kelquara profits from Lidronels, and may send a cheer after her arts.</summary>
public sealed class qBP05_084 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new HarpBonus(card, host);
        if (IsGrownUp(host)) yield return new HarpArtsCheerSend(card, host);
    }

    static bool IsKelquara(VeskamemStack member) => CardNames.Is(member, "Ulvarin Kelquara");

    static bool IsGrownUp(VeskamemStack member) => IsKelquara(member) && member.TopDefinition.BloomLevel == BloomLevel.Second;

    sealed class HarpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => IsGrownUp(Host) && Effects.AttachedNamed(Controller, "Lidronels") > 0 ? 20 : 10;
    }

    sealed class HarpArtsCheerSend(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        public override void Resolve(GameState state) => Quiet.OfferArchivedCheer(Controller, IsKelquara);
    }
}
