using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Turns a stacked card into a cheer, and hits harder alone.</summary>
public sealed class qSD13_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ResurgentStrength(card, host), new NoStackedBonus(card, host)];

    sealed class ResurgentStrength(CardInstance card, VeskamemStack host) : ActivatedAbility(card, host)
    {
        const string Used = "gift:Resurgent Strength";

        public override string Condition => "During your main phase.";

        public override bool CanPay(GameState state) =>
            state.CurrentPhase == Phase.Main && state.TurnPlayer == Controller && !UsedThisTurn(state, Used) && Host.Cards.Count > 1;

        public override void PayCost(GameState state)
        {
            var stacked = Host.Cards[0];
            Host.Cards.RemoveAt(0);
            Controller.Archive.PlaceOnTop(stacked);
        }

        public override void Resolve(GameState state)
        {
            UseThisTurn(state, Used);
            Quiet.SendTopCheer(Controller, Host);
        }
    }

    sealed class NoStackedBonus(CardInstance card, VeskamemStack host) : LoneBonus(card, host, "Shatter Riot", 90);
}
