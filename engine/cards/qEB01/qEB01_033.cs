using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Strengthens a summery member, who may pass it on after her art.</summary>
public sealed class qEB01_033 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BeachBallBonus(card, host), new BeachBallPass(card, host)];

    sealed class BeachBallBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;

        protected override bool Applies(GameState state) => Summer.Has(Host);
    }

    sealed class BeachBallPass(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        public override void Resolve(GameState state)
        {
            if (Effects.HolderOf(Source, state) != Host) return;
            var players = new[] { Controller.Stage.Center, Controller.Stage.Collab }.OfType<VeskamemStack>().Where(CanCatch).ToList();
            if (players.Count == 0 || !CardChoice.Confirm(Source, "¿Recolocar Beach Ball?")) return;
            if (VeskamemChoice.PickFor(Controller, players, null, "Elige a quien pasar la tool") is not { } next) return;
            Host.Attached.Remove(Source);
            next.Attached.Add(Source);
        }

        bool CanCatch(VeskamemStack member) => member != Host && Summer.Has(member) && Effects.CanAttach(member, Source.Definition);
    }
}
