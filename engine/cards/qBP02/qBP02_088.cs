using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Arts+10; a bloomed Arkenvo Poscavel archives a card with it.</summary>
public sealed class qBP02_088 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ScytheBonus(card, host), new ArchiveOnAttach(card, host)];

    sealed class ScytheBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class ArchiveOnAttach(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.CardPlayed)
    {
        protected override bool Applies(GameEvent evt, GameState state) =>
            evt.Card == Source && evt.FromZone == Controller.Hand && Host.Attached.Contains(Source)
            && CardNames.Is(Host, "Arkenvo Poscavel") && Host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second;

        public override void Resolve(GameState state) => Quiet.ArchiveTop(Controller);
    }
}
