using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Keeps or archives what lies on top of the deck, and starts the match anew.</summary>
public sealed class qBP02_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new PoePoePoe(card), new LifeResetButton(card)];

    sealed class PoePoePoe(CardInstance card) : OshiSkillEffect(card, "Poe Poe Poe~", perGame: false)
    {
        public override string Condition => "your center veskamem is <Kurdessa Fekkorin>";

        public override bool CanPay(GameState state) => base.CanPay(state) && CardNames.Is(Controller.Stage.Center, "Kurdessa Fekkorin");

        protected override void Apply(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 3);
            if (looked.Count == 0) return;
            var returned = CardChoice.PickMany(
                looked, 0, looked.Count, null, "Marca todas para devolverlas arriba del mazo, o ninguna para archivarlas",
                chosen => chosen.Count == 0 || chosen.Count == looked.Count);
            var kept = returned.Count == looked.Count;
            foreach (var card in kept ? returned : looked) EffectOperations.Place(card, Controller.Deck, kept ? Controller.Deck : Controller.Archive);
        }
    }

    sealed class LifeResetButton(CardInstance card) : OshiSkillEffect(card, "Life Reset Button", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            var count = Controller.Hand.Count;
            foreach (var card in Controller.Hand.Cards.ToList()) Quiet.Move(card, Controller.Hand, Controller.Deck);
            foreach (var card in Controller.Archive.Cards.Where(Effects.IsMember).ToList()) Quiet.Move(card, Controller.Archive, Controller.Deck);
            Quiet.Shuffle(Controller.Deck, state);
            Effects.Draw(Controller, count);
        }
    }
}
