using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Arts+10; hides a bloomed back member with Gen 5 from the opponent.</summary>
public sealed class qBP04_102 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new KostivaBonus(card, host);
        if (host.TopDefinition.BloomLevel != BloomLevel.Debut && Quiet.HasTag(host, "Gen 5")) yield return new KostivaBackPositionImmunity(card, host);
    }

    sealed class KostivaBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class KostivaBackPositionImmunity(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => Everything;
        protected override bool Applies(GameEvent evt, GameState state) =>
            evt.ActingPlayer == state.Opponent(Controller) && Controller.Stage.Back.Contains(Host);
    }
}
