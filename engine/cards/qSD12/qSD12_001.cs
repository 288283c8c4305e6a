using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Looks for a support, and turns archived supports against the back.</summary>
public sealed class qSD12_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new TheArchiver(card), new Rebellion(card)];

    sealed class TheArchiver(CardInstance card) : OshiSkillEffect(card, "The Archiver", perGame: false)
    {
        protected override void Apply(GameState state) => Quiet.LookTopAndTake(Controller, 3, Effects.IsSupport);
    }

    sealed class Rebellion(CardInstance card) : ActivatedAbility(card)
    {
        public override bool CanPay(GameState state) => state.Opponent(Controller).Stage.Back.Exists(IsBloomed);

        public override void Resolve(GameState state)
        {
            var target = VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, IsBloomed, Prompts.OpposingMember);
            SpecialDamage.Deal(state, target, 10 * Controller.Archive.Cards.Count(Effects.IsSupport), Source);
        }

        static bool IsBloomed(VeskamemStack member) => member.TopDefinition.BloomLevel != BloomLevel.Debut;
    }
}
