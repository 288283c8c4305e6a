using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD17;

/// <summary>Hits a bloomed member in the back.</summary>
public sealed class qSD17_010 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new StellarCard(card);

    sealed class StellarCard(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "once per turn";

        public override bool CanPay(GameState state) => !NameUsedThisTurn;

        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Back.Exists(HasBloomed);

        public override void Resolve(GameState state)
        {
            var bloomed = state.Opponent(Controller).Stage.Back.Where(HasBloomed);
            Effects.SpecialDamageToChosen(state, Source, bloomed, 20, 1, lifeSafe: false);
        }

        static bool HasBloomed(VeskamemStack member) => member.TopDefinition.BloomLevel != BloomLevel.Debut;
    }
}
