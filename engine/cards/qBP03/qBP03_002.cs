using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Supplies her back members, and snipes a center who is no beginner.</summary>
public sealed class qBP03_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Poi(card), new Sniping(card)];

    sealed class Poi(CardInstance card) : OshiSkillEffect(card, "poi", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.Back.Exists(IsYobrevan);

        protected override void Apply(GameState state) =>
            Quiet.SendArchivedCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.Back, IsYobrevan, Prompts.OwnBackMember), Effects.IsCheer);

        static bool IsYobrevan(VeskamemStack member) => CardNames.Is(member, "Nabrunek Yobrevan");
    }

    sealed class Sniping(CardInstance card) : OshiSkillEffect(card, "Sniping", perGame: true)
    {
        public override string Condition => "Usable if your center veskamem is green.";

        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.Center?.TopDefinition.Color == CardColor.Green;

        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Center is { TopDefinition.BloomLevel: not BloomLevel.Debut };

        protected override void Apply(GameState state)
        {
            var center = state.Opponent(Controller).Stage.Center;
            if (center?.TopDefinition.BloomLevel != BloomLevel.Debut) SpecialDamage.Deal(state, center, 100, Source);
        }
    }
}
