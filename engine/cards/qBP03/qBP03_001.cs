using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Finds a PC, and calls the Pel-varns to their posts.</summary>
public sealed class qBP03_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new IKnowHowToUseAComputew(card), new PelVarnsAssemble(card)];

    sealed class IKnowHowToUseAComputew(CardInstance card) : OshiSkillEffect(card, "I Know How to Use a Computew!", perGame: false)
    {
        protected override void Apply(GameState state) => Quiet.SearchDeck(state, Controller, Effects.IsPc, Prompts.DeckCard);
    }

    sealed class PelVarnsAssemble(CardInstance card) : OshiSkillEffect(card, "Pel-varns, Assemble", perGame: true)
    {
        const int Most = 4;

        public override string Condition => "Usable if your center veskamem is Turdessa Tulvanta.";

        public override bool CanPay(GameState state) => base.CanPay(state) && CardNames.Is(Controller.Stage.Center, "Turdessa Tulvanta");

        protected override void Apply(GameState state)
        {
            var fans = Controller.Deck.Cards.Where(card => CardNames.Is(card, "Pel-varns")).ToList();
            var count = fans.Count == 0 ? 0 : CardChoice.PickCount(Source, 1, Math.Min(Most, fans.Count), "¿Cuantos 〈Pel-varns〉 revelas?");
            foreach (var fan in fans.Take(count))
            {
                var member = Effects.ChooseHolder(Controller, fan, null, "Elige a quien pegarle 〈Pel-varns〉");
                if (!Quiet.Attach(fan, Controller.Deck, member)) break;
            }
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
