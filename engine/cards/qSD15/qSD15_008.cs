using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>Recovers when she downs an opponent, and hits harder after a mushroom event.</summary>
public sealed class qSD15_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Twilight(card, host), new MushroomPicking(card)];

    sealed class Twilight(CardInstance card, VeskamemStack host) : OnDowningOpponent(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (HostIsOnStage) state.QueuedEvents.Add(CombatEngine.RestoreHp(Host, 20, null));
        }
    }

    sealed class MushroomPicking(CardInstance card) : ArtsBonusIf(card, "Mushroom Picking", 10)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => Controller.SupportsPlayedThisTurn.Exists(Mushroom.IsEvent);
    }
}
