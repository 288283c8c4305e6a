using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Looks for another card of her collab's name, and lets Wostemi Ortanvel collab without a rest.</summary>
public sealed class qBP06_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BigCatMeans(card), new BigTrouble(card)];

    sealed class BigCatMeans(CardInstance card) : OshiSkillEffect(card, "BIG CAT Means...", perGame: false)
    {
        public override string Condition => "your center veskamem is <Wostemi Ortanvel>";

        public override bool CanPay(GameState state) => base.CanPay(state) && CardNames.Is(Controller.Stage.Center, "Wostemi Ortanvel");

        protected override bool CanHelp(GameState state) => Controller.Stage.Collab is not null;

        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Collab?.TopDefinition.Name is { } name)
                Quiet.SearchDeck(state, Controller, card => Effects.IsMember(card) && CardNames.Is(card, name), Prompts.DeckCard);
        }
    }

    sealed class BigTrouble(CardInstance card) : ActivatedAbility(card)
    {
        public override void Resolve(GameState state) => Controller.NoRestInResetNames.Add("Wostemi Ortanvel");
    }
}
