using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Leaves Orosivel Endriveth to roll a die again.</summary>
public sealed class qBP01_123 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Orosivel Endriveth");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Reroll(card, host)];

    sealed class Reroll(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility
    {
        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DieRolled && evt.Source == Host && Host.Attached.Contains(Source);

        public GameEvent Replace(GameEvent evt, GameState state) =>
            May("archive this fan: ignore the previous results, and reroll the die") && Quiet.Archive(Source, Host)
                ? evt.WithAmount(Quiet.Die(state))
                : evt;
    }
}
