using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Blooms a Celvanti Fastrova from the deck and makes her arts cheaper.</summary>
public sealed class qEB01_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SuddenRomance(card)];

    sealed class SuddenRomance(CardInstance card) : OshiSkillEffect(card, "Sudden Romance", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.All().Any(member => IsFastrova(member.TopDefinition));

        protected override void Apply(GameState state)
        {
            var star = VeskamemChoice.PickOne(Controller.Stage.All(), member => IsFastrova(member.TopDefinition), "Elige una Celvanti Fastrova de tu stage");
            if (star is null) return;
            Effects.BloomFromDeck(state, Controller, star, IsFastrova);
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
            state.AddColorlessReductionUntilEndOfTurn(star, 1);
        }

        static bool IsFastrova(CardDefinition card) => CardNames.Is(card, "Celvanti Fastrova");
    }
}
