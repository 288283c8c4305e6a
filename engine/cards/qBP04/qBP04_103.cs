using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Arts+10; Kravmo+ Helmuvras may roll to slip out of the collab.</summary>
public sealed class qBP04_103 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new RervoldeBonus(card, host);
        if (CardNames.Is(host, "Kravmo+ Helmuvras")) yield return new RervoldeMoveToBack(card, host);
    }

    sealed class RervoldeBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class RervoldeMoveToBack(CardInstance card, VeskamemStack host) : ActivatedAbility(card, host)
    {
        const string Used = "mascot:Rervolde";

        public override string Condition => "[Collab Position Only] during your main phase";

        public override bool CanPay(GameState state) =>
            Controller.Stage.Collab == Host && state.CurrentPhase == Phase.Main && state.TurnPlayer == Controller && !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            UseThisTurn(state, Used);
            var stage = Controller.Stage;
            if (Quiet.Die(state) % 2 == 0 || stage.Collab != Host) return;
            stage.Collab = null;
            stage.Back.Add(Host);
        }
    }
}
