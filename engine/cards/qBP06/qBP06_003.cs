using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Sends cheers to Buzz members, and strengthens every Zervolde Drumvase by all cheers.</summary>
public sealed class qBP06_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new StartByTakingAction(card), new UnlimitedStrength(card)];

    sealed class StartByTakingAction(CardInstance card) : OshiSkillEffect(card, "Start by Taking Action If You're Lost!", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.All().Any(IsOrWasBuzz);

        protected override bool CanHelp(GameState state) => Controller.CheerDeck.Count > 0;

        protected override void Apply(GameState state) => Effects.SendTopCheerTo(state, Controller, () => Effects.ChooseOwn(Controller, IsOrWasBuzz));

        static bool IsOrWasBuzz(VeskamemStack member) =>
            member.TopDefinition.IsBuzz || (member.Cards is [.., { Definition.IsBuzz: true }, _] && IsDrumvase(member));
    }

    sealed class UnlimitedStrength(CardInstance card) : OshiSkillEffect(card, "Unlimited Strength, I Daresay", perGame: true)
    {
        protected override bool CanHelp(GameState state) =>
            Controller.Stage.All().Any(member => member.TopDefinition.IsBuzz || (IsDrumvase(member) && Count.Cheers(Controller) > 0));

        protected override void Apply(GameState state)
        {
            var bonus = 10 * Count.Cheers(Controller);
            Effects.Strengthen(state, Controller.Stage.All().Where(IsDrumvase), bonus);
            if (Controller.Stage.All().Any(member => member.TopDefinition.IsBuzz)) Effects.Draw(Controller, 3);
        }
    }

    static bool IsDrumvase(VeskamemStack member) => CardNames.Is(member, "Zervolde Drumvase");
}
