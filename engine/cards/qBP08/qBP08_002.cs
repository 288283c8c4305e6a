using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>An old machine: her members rest until she winds them up again.</summary>
public sealed class qBP08_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SpinToWin(card), new JusticesAncientAutomaton(card)];

    sealed class SpinToWin(CardInstance card) : OshiSkillEffect(card, "SPIN TO WIN!", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.All().Any(IsWoundDown);

        protected override void Apply(GameState state)
        {
            var resting = Controller.Stage.All().Where(IsWoundDown).ToList();
            if (resting.Count == 0) return;
            for (var i = 0; i < 2; i++)
                Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickFor(Controller, resting, null, "Elige una Elbrisca descansada para adjuntar Cheer"));
            foreach (var member in resting) member.Resting = false;
        }

        static bool IsWoundDown(VeskamemStack member) => member.Resting && CardNames.Is(member, "Elbrisca Castrolen");
    }

    /// <summary>The reset step itself leaves her members resting.</summary>
    sealed class JusticesAncientAutomaton(CardInstance card) : CardAbility(card);
}
