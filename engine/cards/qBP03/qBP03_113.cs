using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Once per turn, Arts+10 for Udvarsa Cerpolin when she receives a cheer.</summary>
public sealed class qBP03_113 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Udvarsa Cerpolin");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HelquaraCheerAttachedBonus(card, host)];

    sealed class HelquaraCheerAttachedBonus(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.CheerAttached)
    {
        const string Used = "fan:Helquara";

        protected override bool Applies(GameEvent evt, GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage || UsedThisTurn(state, Used)) return;
            UseThisTurn(state, Used);
            state.AddArtsBonusUntilEndOfTurn(Host, 10);
        }
    }
}
