using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Trades a green cheer for any other, and strengthens everybody with many colors.</summary>
public sealed class qBP02_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Halu(card), new VibrantBanquet(card)];

    sealed class Halu(CardInstance card) : OshiSkillEffect(card, "HALU", perGame: false)
    {
        bool paid;

        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.All().Any(HasGreenCheer);

        protected override bool CanHelp(GameState state) => Controller.CheerDeck.Count > 0;

        public override void PayCost(GameState state)
        {
            var member = VeskamemChoice.PickOne(Controller.Stage.All(), HasGreenCheer, Prompts.OwnMember);
            paid = member is not null && Quiet.Archive(CardChoice.PickOne(member.Attached, Effects.IsGreenCheer, Prompts.CheerOfMember), member);
        }

        protected override void Apply(GameState state)
        {
            if (!paid || Controller.CheerDeck.Count == 0) return;
            var member = Effects.ChooseOwn(Controller, null);
            Effects.SendCheerFromDeck(state, Controller, null, () => member);
        }

        static bool HasGreenCheer(VeskamemStack member) => member.Attached.Exists(Effects.IsGreenCheer);
    }

    sealed class VibrantBanquet(CardInstance card) : OshiSkillEffect(card, "Vibrant Banquet", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(member => IsIdGen2(member) && Effects.HasCheer(member));

        protected override void Apply(GameState state)
        {
            foreach (var member in Controller.Stage.All().Where(IsIdGen2))
                if (CheerColors.Of(member) is var colors and > 0) state.AddArtsBonusUntilEndOfTurn(member, 20 * colors);
        }

        static bool IsIdGen2(VeskamemStack member) => Quiet.HasTag(member, "ID Gen 2");
    }
}
