using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Arts+10; Roscavel Zormenda strengthens a center of her name when she collabs.</summary>
public sealed class qBP03_099 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new CresmondBonus(card, host), new CresmondRoscavelZormendaBonus(card, host)];

    sealed class CresmondBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class CresmondRoscavelZormendaBonus(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Roscavel Zormenda");

        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && CardNames.Is(center, "Roscavel Zormenda")) state.AddArtsBonusUntilEndOfTurn(center, 10);
        }
    }
}
